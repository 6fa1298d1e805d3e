/*
 * Checks that the inbox drops repeated messages, searches both title and description, and groups
 * the matches by day with the newest day first.
 */
import { groupedMessages, withoutRepeats } from './inbox';

const message = (uniqueId: string, day: number, title: string | null, description?: string) => ({
  uniqueId,
  title,
  description,
  createdDate: Date.UTC(2025, 0, day, 12),
});
const bill = message('bill', 2, 'قبض برق', 'مبلغ ۲۵۰ ریال');
/**
 * The copy of bill plays the message that appears again on the next page.
 */
const pages = [message('old', 1, 'Tavoro'), bill, { ...bill }, message('bare', 2, null)];

test.each([
  ['', [['bill', 'bare'], ['old']]],
  ['برق', [['bill']]],
  ['250', [['bill']]],
  ['Tav', [['old']]],
  ['tav', []],
])('a search for "%s"', (text, days) => {
  const found = groupedMessages(withoutRepeats(pages), text);
  expect(found.map(({ data }) => data.map(({ uniqueId }) => uniqueId))).toEqual(days);
});

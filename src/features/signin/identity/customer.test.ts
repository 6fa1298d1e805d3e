/*
 * Checks the sentence to read in the video and whether card data is asked for, both for a known
 * customer and for one whose data hasn't arrived.
 */
import { customerOf } from './customer';

// The bank's own sentence wins over a composed one. An empty national code counts as missing, so
// the last row reads out the `foreignId`.
test.each([
  [undefined, 'اینجانب درخواست احراز هویت جهت استفاده از تاورو را دارم.'],
  [{ videoMessage: 'من مریم هستم.' }, 'من مریم هستم.'],
  [
    { firstName: 'مریم', lastName: 'احمدی', nationalCode: '0012345678' },
    'اینجانب مریم احمدی به کدملی 0012345678 درخواست احراز هویت جهت استفاده از تاورو را دارم.',
  ],
  [
    { firstName: 'امیر', lastName: 'حیدری', nationalCode: '', foreignId: '100200300400' },
    'اینجانب امیر حیدری به کدملی 100200300400 درخواست احراز هویت جهت استفاده از تاورو را دارم.',
  ],
])('%j reads in the video: %s', (user, sentence) => expect(customerOf(user).speech).toBe(sentence));

test('nothing of the card is asked for when the bank does not need it; until it has said so, everything is', () => {
  expect(customerOf({}).needsCardData).toBe(false);
  expect(customerOf(undefined).needsCardData).toBe(true);
});

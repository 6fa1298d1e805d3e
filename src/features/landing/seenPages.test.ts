import { choosePage } from './seenPages';

jest.mock('@/core/storage/records', () => ({}));

const now = 1_790_000_000_000;
const hoursAgo = (hours: number) => now - hours * 3_600_000;
const pages = [12, 9, 7].map((id) => ({ id }));

test.each([
  ['nothing is known', undefined, 12],
  [
    'the newest was seen and the next put off',
    { 12: { id: 12, seen: true }, 9: { id: 9, seen: false, whenCancelled: hoursAgo(3) } },
    7,
  ],
  ['the newest was put off yesterday', { 12: { id: 12, seen: false, whenCancelled: hoursAgo(25) } }, 12],
  ['only pages that are gone were seen', { 3: { id: 3, seen: true } }, 12],
  ['all were seen', Object.fromEntries(pages.map(({ id }) => [id, { id, seen: true }])), undefined],
])('%s', (_, known, id) => expect(choosePage(pages, known, now)?.id).toBe(id));

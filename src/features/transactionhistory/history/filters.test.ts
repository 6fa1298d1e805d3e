/*
 * Checks how values are merged into the filter, which ranges are refused and how the filter is put
 * into words.
 */
import { startOfJalaliDay } from '../filter/fields';
import { applied, createFilteringMessage, endsBeforeItBegins } from './filters';

const [first, second] = [startOfJalaliDay('1403/01/14'), startOfJalaliDay('1403/01/15')];

// The second call gets an end that is already at 23:59:59 and must not move it to a later day.
it('searches from midnight in Tehran to the last second of the last day, however often it is applied', () => {
  const filter = applied({}, { from: first, to: second });
  expect(filter).toEqual({
    from: String(Date.parse('2024-04-02T00:00:00+03:30')),
    to: Date.parse('2024-04-03T23:59:59+03:30'),
  });
  expect(applied(filter, { type: 'CARD' })).toEqual({ ...filter, type: 'CARD' });
});

// `destination` survives because the new values don't mention it.
it('sends nothing for what was cleared', () => {
  const filter = { type: 'CARD', destination: '1', tagNames: ['سفر'], to: second };
  expect(applied(filter, { type: null, tagNames: [], to: null })).toEqual({ destination: '1' });
});

// A range of a single day is accepted, since `applied` moves its end from midnight to 23:59:59,
// after its start.
it.each([
  [first, first, false],
  [first, second, false],
  [second, first, true],
  [second, null, false],
])('from %s to %s is refused: %s', (from, to, isRefused) => {
  expect(endsBeforeItBegins(applied({}, { from, to }))).toBe(isRefused);
});

// The dates are given last here, so the expected order can't come from the order of the keys.
it('names the dates first and the kind not at all', () => {
  const filter = applied({}, { type: 'CARD', tagNames: ['سفر', 'خانه'], destination: '123', to: second, from: first });
  expect(createFilteringMessage(filter)).toBe('از تاریخ 1403/1/14 تا تاریخ 1403/1/15 مقصد: 123 برچسب‌ها: سفر,خانه');
});

/*
 * Checks the text arithmetic of the Persian calendar with fixed dates: reading a day, listing a
 * month's days, moving by months, testing a span against bounds and paging years. The cases lie
 * where a carry, a leap year or a bound changes the result.
 */
import { daysOf, isWithin, laterMonth, readDay, yearsAround } from './calendar';

test.each([
  ['1402/1/5', '1402/01/05'],
  ['1402-01-05', '1402/01/05'],
  ['۱۴۰۲/۱/۵', '1402/01/05'],
  ['1402/12/30', undefined],
  ['', undefined],
])('%s is the day %s', (text, day) => expect(readDay(text)).toBe(day));

test('months have their days under the right weekdays, leap years one more', () => {
  // Column 0 is Saturday, so 3 is a Tuesday.
  expect(daysOf('1404/07')[0]).toEqual({ day: '1404/07/01', weekday: 3 });
  expect(daysOf('1404/07')).toHaveLength(30);
  expect(daysOf('1403/12').at(-1)).toEqual({ day: '1403/12/30', weekday: 5 });
  expect(daysOf('1404/12')).toHaveLength(29);
});

test('months follow one another over the years', () => {
  expect(laterMonth('1404/12', 1)).toBe('1405/01');
  expect(laterMonth('1404/01', -1)).toBe('1403/12');
  // 1404 * 12 + 5 - 12 is 16841 months, which divides into year 1403 and remainder 5, the sixth
  // month.
  expect(laterMonth('1404/06', -12)).toBe('1403/06');
});

// Bounds are cut to the length of the span, so 1404/07 is compared with 1404/07 and 1399 with
// 1399; a partly covered month or year passes.
test.each([
  ['1404/07/15', true],
  ['1404/07/16', false],
  ['1404/07', true],
  ['1404/08', false],
  ['1404', true],
  ['1399', true],
  ['1398', false],
])('of the time from 1399/10/01 to 1404/07/15, %s can be picked: %s', (span, can) =>
  expect(isWithin(span, '1399/10/01', '1404/07/15')).toBe(can),
);

test('years stand on whole pages that end with the last or begin with the first', () => {
  expect(yearsAround(1404, undefined, '1404/07/15').at(-1)).toBe('1404');
  // The edge is 1405, so 1374 lies two pages before it: 1405 - 60 starts the page at 1345.
  expect(yearsAround(1374, undefined, '1404/07/15').at(-1)).toBe('1374');
  expect(yearsAround(1405, '1399/01/01', undefined)[0]).toBe('1399');
  expect(yearsAround(1405, undefined, undefined)).toContain('1405');
});

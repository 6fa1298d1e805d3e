/*
 * Pins how dates pass between the Persian calendar that customers see and the Gregorian days and
 * moments that the bank uses, in both directions, along with the wording of elapsed time. Wrong or
 * empty input must give undefined and not throw.
 */
import { fromNow, miladitoShamsi, shamsiToMiladi } from './dates';

// The last table freezes the clock, which must not carry over into other tests.
afterEach(() => jest.useRealTimers());

// The years 1399 and 1403 are leap years, so their twelfth month has a day 30. Dashes and Persian
// digits are accepted, and what is shown has slashes and Latin digits.
it.each([
  ['1399/12/30', '2021-03-20', '1399/12/30'],
  ['1403/1/1', '2024-03-20', '1403/1/1'],
  ['1403/12/30', '2025-03-20', '1403/12/30'],
  ['1402-07-09', '2023-10-01', '1402/7/9'],
  ['۱۴۰۳/۰۱/۰۱', '2024-03-20', '1403/1/1'],
])('%s is %s to the bank, which is shown as %s', (typed, miladi, shown) => {
  expect(shamsiToMiladi(typed)).toBe(miladi);
  expect(miladitoShamsi(miladi, 'jYYYY/jM/jD')).toBe(shown);
});

it('gives the first moment of a day in UTC, wherever the phone is', () => {
  expect(shamsiToMiladi('1403/1/1', 'x')).toBe(String(Date.UTC(2024, 2, 20)));
});

// 1402 is no leap year, so its last month ends on day 29.
it.each(['1402/12/30', '1403/13/1', '1403/1', ''])('knows that "%s" is no day', (text) => {
  expect(shamsiToMiladi(text)).toBeUndefined();
});

it('shows a moment as the calendar and clock of the bank do', () => {
  const time = Date.parse('2024-03-20T23:05:00+03:30');
  const format = 'dddd jD jMMMM jYYYY - HH:mm';
  expect(miladitoShamsi(time, format)).toBe('چهارشنبه 1 فروردین 1403 - 23:05');
  expect(miladitoShamsi(String(time), format)).toBe('چهارشنبه 1 فروردین 1403 - 23:05');
  expect(miladitoShamsi(time, 'jYYYY/jMM/jDD YYYY-MM-DD')).toBe('1403/01/01 2024-03-20');
});

it('understands every way of writing a zone, and takes a text without one as it stands', () => {
  // The four texts below all mean 12:30:15.250 in UTC: 16:00 less 3:30, or 07:30 plus 5. Digits
  // beyond milliseconds are dropped, and ".25" means 250 ms.
  const instant = String(Date.UTC(2024, 2, 20, 12, 30, 15, 250));
  for (const text of [
    '2024-03-20T12:30:15.250Z',
    '2024-03-20T16:00:15.250+03:30',
    '2024-03-20T16:00:15.250123+0330',
    '2024-03-20T07:30:15.25-05',
  ]) {
    expect(miladitoShamsi(text, 'x')).toBe(instant);
  }
  expect(miladitoShamsi('2024-03-20T00:10:00', 'jD HH:mm')).toBe('1 00:10');
});

it('knows the summer time that Iran had until 1401, to the hour', () => {
  // The Swedish locale writes "2024-03-20 23:05", the same form as the pattern compared below.
  const { format } = new Intl.DateTimeFormat('sv', { timeZone: 'Asia/Tehran', dateStyle: 'short', timeStyle: 'short' });
  const years = Array.from({ length: 35 }, (_, year) => 1992 + year);
  // The clocks changed near these dates, so five days from each are checked hour by hour; a
  // failure lists the hours that differ.
  const changes = years.flatMap((year) => [Date.UTC(year, 2, 19), Date.UTC(year, 8, 19)]);
  const hours = changes.flatMap((day) => Array.from({ length: 5 * 24 }, (_, hour) => day + hour * 3_600_000));
  expect(hours.filter((hour) => miladitoShamsi(hour, 'YYYY-MM-DD HH:mm') !== format(hour))).toEqual([]);
});

// Zero counts as no date, although it is a valid moment in 1970.
it.each([null, undefined, '', 0, 'yesterday', '2024-02-30', '0001-01-01T00:00:00Z', NaN])(
  'shows nothing for %s',
  (date) => {
    expect(miladitoShamsi(date, 'jYYYY/jM/jD')).toBeUndefined();
    expect(fromNow(date)).toBeUndefined();
  },
);

// A moment 59 minutes ahead still reads as seconds ago, and units are rounded down: 3 hours 50
// minutes gives 3 hours.
it.each([
  [20, 'چند ثانیه پیش'],
  [-3540, 'چند ثانیه پیش'],
  [60, 'یک دقیقه پیش'],
  [3 * 3600 + 3000, '3 ساعت پیش'],
  [40 * 86400, 'یک ماه پیش'],
  [364 * 86400, '11 ماه پیش'],
  [800 * 86400, '2 سال پیش'],
])('%i seconds ago is told as "%s"', (seconds, text) => {
  // With the clock frozen, `fromNow` measures from the same moment as this test.
  jest.useFakeTimers({ now: Date.UTC(2024, 5, 1) });
  expect(fromNow(Date.now() - seconds * 1000)).toBe(text);
});

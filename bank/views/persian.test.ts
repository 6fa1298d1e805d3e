/** @jest-environment node */
import { inWords, money, persianDate } from './persian';

// The last row has empty groups for millions and thousands, which must leave no words behind.
it.each([
  [0, '۰', 'صفر'],
  [19, '۱۹', 'نوزده'],
  [1000, '۱٬۰۰۰', 'هزار'],
  [2019, '۲٬۰۱۹', 'دو هزار و نوزده'],
  [1_250_000, '۱٬۲۵۰٬۰۰۰', 'یک میلیون و دویست و پنجاه هزار'],
  [30_000_000_101, '۳۰٬۰۰۰٬۰۰۰٬۱۰۱', 'سی میلیارد و صد و یک'],
])('writes %d in digits and in words', (amount, digits, words) => {
  expect(money(amount)).toBe(digits);
  expect(inWords(amount)).toBe(words);
});

// Both dates are 20 March, but the first ends a leap year and the second begins a year.
it.each([
  ['2021-03-20', '1399/12/30'],
  ['2024-03-20', '1403/01/01'],
])('knows the Persian date of %s', (date, persian) => {
  expect(persianDate(Date.parse(date)).join('/')).toBe(persian);
});

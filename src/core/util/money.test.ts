import { decimalAdjust, getMoney, isAmount, numberWithCommas, rials, rialToTomanDigit } from './money';

it.each([
  [1234567, '1٬234٬567'],
  [123, '123'],
  [-123456, '-123٬456'],
  ['98765432109876543210', '98٬765٬432٬109٬876٬543٬210'],
  [1e21, '1٬000٬000٬000٬000٬000٬000٬000'],
  ['1000 2000', '1٬000 2٬000'],
  ['۱۲۳۴', '۱۲۳۴'],
  [0, '0'],
  ['', ''],
  [null, ''],
  [undefined, ''],
])('shows %s as "%s"', (amount, shown) => {
  expect(getMoney(amount)).toBe(shown);
});

it('calls an amount unknown that the bank hasn’t sent, and 0 only a 0', () => {
  expect([0, 1200, '1200', null, undefined, ''].map(rials)).toEqual([
    '0 ریال',
    '1٬200 ریال',
    '1٬200 ریال',
    'نامشخص',
    'نامشخص',
    'نامشخص',
  ]);
});

it('takes a balance that comes as a text, but nothing for 0', () => {
  expect([0, -5, '0', '-1200', '', ' ', null, undefined, 'x'].map(isAmount)).toEqual([
    ...[true, true, true, true],
    ...[false, false, false, false, false],
  ]);
});

it('groups with the separator and the size that a screen asks for', () => {
  expect(numberWithCommas('1234567')).toBe('1,234,567');
  expect(getMoney('12345678', 4, ' ')).toBe('1234 5678');
});

it('never shows a toman too many', () => {
  expect([19, 20, 9007199254740989].map(rialToTomanDigit)).toEqual([1, 2, 900719925474098]);
});

it.each([
  ['round', 1.005, -2, 1.01],
  ['round', -2.5, 0, -2],
  ['floor', 1299, 2, 1200],
  ['ceil', '1201', 2, 1300],
  ['round', 'x', 1, NaN],
  ['round', 5, 0.5, NaN],
] as const)('%ss %s at %s to %s', (kind, value, exponent, result) => {
  expect(decimalAdjust(kind, value, exponent)).toBe(result);
});

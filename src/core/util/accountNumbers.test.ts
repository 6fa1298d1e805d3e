/*
 * Checks how account numbers are recognised, grouped and masked, using one valid card, deposit and
 * IBAN as shared samples. The rejected numbers are mostly these samples with one detail changed,
 * so each points to a single rule.
 */
import {
  encryptedFormatNumber,
  findTypeOfNumber,
  formatNumber,
  getTypeOfNumberToPersian,
  splitDigit,
  splitNumbers,
  validateDeposit,
} from './accountNumbers';

const CARD = '6815301012345678';
/**
 * The weighted sum is 572, which 11 divides evenly, so the check digit is 0.
 */
const DEPOSIT = '0200123456780';
const IBAN = 'IR470620000000200123456789';

// The changed last card digit raises the sum from 60 to 61, no longer a multiple of 10. Another
// row has the letter O in place of a zero.
it.each([
  [CARD, 'card', 'کارت'],
  [IBAN, 'shaba', 'شبا'],
  [IBAN.slice(2), 'shaba', 'شبا'],
  [DEPOSIT, 'deposit', 'سپرده'],
  ['16200000000000', 'digitalRial', ''],
  ['6815301012345679', undefined, ''],
  ['6815301O12345678', undefined, ''],
  [IBAN.toLowerCase(), undefined, ''],
  [IBAN.replace('IR47', 'IR48'), undefined, ''],
  ['0200123456781', undefined, ''],
  ['16100000000000', undefined, ''],
  ['', undefined, ''],
  [undefined, undefined, ''],
])('%s is of the kind %s', (number, kind, name) => {
  expect(findTypeOfNumber(number)).toBe(kind);
  expect(getTypeOfNumberToPersian(number)).toBe(name);
});

// The sum is 2 * 43 + 5 * 5 = 111, and 111 % 11 = 1.
it('accepts no last digit for a deposit whose others leave a rest of 1', () => {
  const numbers = Array.from({ length: 10 }, (_, last) => `020000000005${last}`);
  expect(numbers.filter(validateDeposit)).toEqual([]);
});

// Here 47 % 11 = 3 and 11 - 3 = 8, so the check digit is right and only the leading zero is
// lacking.
it('takes a deposit for one only if it begins with zero', () => {
  expect(validateDeposit('1000000000008')).toBe(true);
  expect(findTypeOfNumber('1000000000008')).toBeUndefined();
});

it.each([
  [CARD, ['6815', '3010', '1234', '5678']],
  ['6815 3010 1234 5678', ['6815', '3010', '1234', '5678']],
  ['68153', ['6815', '3']],
  ['', []],
  [null, undefined],
])('splits %s into %j', (number, groups) => {
  expect(splitDigit(number)).toEqual(groups);
});

it('writes numbers as customers know them', () => {
  expect(splitNumbers(CARD)).toBe('6815 3010 1234 5678');
  expect(splitNumbers('')).toBeUndefined();
  expect(formatNumber('CARD', CARD)).toBe('6815 3010 1234 5678');
  expect(formatNumber('IBAN', IBAN)).toBe(IBAN);
  expect(formatNumber('IBAN', IBAN.slice(2))).toBe(IBAN);
  expect(formatNumber('DEPOSIT', DEPOSIT)).toBe(DEPOSIT);
});

// The last row shows that thirteen digits get the deposit mask even when the type says card.
it.each([
  ['CARD', CARD, '681530******5678'],
  ['IBAN', IBAN, 'IR470620************456789'],
  ['DEPOSIT', DEPOSIT, '020*****56780'],
  ['CARD', DEPOSIT, '020*****56780'],
])('hides the middle of a %s number %s', (type, number, masked) => {
  // The invisible left-to-right marks are part of the result, so the comparison must include them.
  expect(encryptedFormatNumber(type, number)).toBe(`\u200e${masked}\u200e`);
});

it('has nothing to hide without a number or its type', () => {
  expect(encryptedFormatNumber('CARD', '')).toBeUndefined();
  expect(encryptedFormatNumber(undefined, CARD)).toBeUndefined();
});

/*
 * Checks how `writtenNumber` spells cards, IBANs and deposits, with and without a given type.
 */
import { writtenNumber } from './AccountNumber';

// The first two numbers differ only in their last digit: without a type, 16 digits alone don't
// make a card.
test.each([
  ['6815301855209478', undefined, '6815 3018 5520 9478'],
  ['6815301855209479', undefined, '6815301855209479'],
  ['6815301855209478', 'CARD', '6815 3018 5520 9478'],
  ['850990000000010204471001', 'IBAN', 'IR850990000000010204471001'],
  ['ir850990000000010204471001', 'IBAN', 'IR850990000000010204471001'],
  ['0010204471009', 'DEPOSIT', '0010204471009'],
  ['16212345678901', undefined, '16212345678901'],
])('%s (%s) is written %s', (number, type, expected) => {
  expect(writtenNumber(number, type)).toBe(expected);
});

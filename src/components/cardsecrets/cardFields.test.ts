/*
 * Pins down the card form's helpers: the zero-padded expiry, the filtering of typed text and the
 * message chosen for a CVV2.
 */
import { cardTransferValidator, expDateOf, keptOf } from './cardFields';

it('writes the expiry with four digits, the year first', () => {
  expect([expDateOf('3', '05'), expDateOf('08', '1'), expDateOf('08', '12')]).toEqual(['0305', '0801', '0812']);
});

it.each([
  ['month', '2', ''],
  ['month', '12', '12'],
  ['year', '2', '2'],
  ['password', '123 4567', '1234567'],
] as const)('keeps in the %s of "%s" only "%s"', (field, typed, kept) => {
  expect(keptOf(field, typed)).toBe(kept);
});

it.each([
  ['', ' الزامی است.'],
  ['12', ' باید حداقل 3 کاراکتر باشد.'],
  ['000', ''],
])('says of the CVV2 "%s": "%s"', (ccv2, message) => {
  // An empty CVV2 breaks both of its rules, and the required message is expected to win over the
  // length one.
  expect(cardTransferValidator.validate({ ccv2, month: '07', year: '08', password: '1' }).ccv2.message).toBe(message);
});

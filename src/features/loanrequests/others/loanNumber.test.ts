/*
 * Covers how the IBAN field rewrites its text and how the result is judged.
 */
import { BY_IBAN } from './loanNumber';

const IBAN = 'IR120620000007100000000045';

// Deleting the "R" leaves "I", which is stripped and prefixed again, so "IR" stays. Only an empty
// text clears the field.
test.each([
  ['', '۱', 'IR1'],
  ['', 'ir12', 'IR12'],
  ['IR', 'I', 'IR'],
  ['IR', 'IRr', 'IR'],
  ['IR1', '', ''],
  ['', IBAN.slice(2), IBAN],
  ['IR', ' ir12 0620 0000 0710 0000 0000 45', IBAN],
  [IBAN, `${IBAN}7`, IBAN],
])('an IBAN field with "%s" changed to "%s" holds "%s"', (before, text, kept) => {
  expect(BY_IBAN.typed(text, before)).toBe(kept);
});

// An IBAN that is too long is rejected here, not cut to a valid one.
test.each([
  [IBAN, ''],
  ['', 'شماره شبا الزامی است.'],
  [IBAN.slice(0, -1), 'شماره شبا اشتباه است'],
  [`${IBAN}7`, 'شماره شبا اشتباه است'],
  [IBAN.replace('0620', ' 620'), 'شماره شبا اشتباه است'],
])('a pasted "%s" is judged "%s"', (text, message) => {
  expect(BY_IBAN.validator.validate({ loan: BY_IBAN.typed(text, ''), source: '1' }).loan.message).toBe(message);
});

/*
 * Checks `enterCode` for codes of five digits. A row holds the digits before, the field's new text
 * and the expected digits; undefined means the change is refused.
 */
import { enterCode } from './entry';

test.each([
  ['a key', '12', '123', '123'],
  ['a digit deleted', '123', '12', '12'],
  ['a key too many', '12345', '123456', undefined],
  ['a pasted number that is too long', '12', '12482134', undefined],
  ['a whole code behind a few digits', '12', '1248213', '48213'],
  ['a code copied with blanks', '', '48 213', '48213'],
  ['a whole message', '', 'بانک 1402 رمز: 48213 مبلغ 500', '48213'],
  ['a word', '', 'رمز', ''],
])('%s', (_, before, typed, code) => expect(enterCode(before, typed, 5)).toBe(code));

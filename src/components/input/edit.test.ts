/*
 * Checks how `editText` changes a field's text and caret. `edit` parses a field with `read`,
 * builds the text that a key or a paste would leave there, and writes the answer in the same
 * notation, so that one string comparison covers text and caret. The tables go through amounts,
 * patterns, mobile numbers and plain text. Amounts typed key by key also pass through `applyMask`,
 * because what is shown can differ from the amount.
 */
import { MASK_TYPE, MOBILE_INPUT, MONEY_MASK } from '@/core/constants/inputs';
import { editText } from './edit';
import { applyMask, type Mask } from './mask';

const card: Mask = { type: 'custom', options: { mask: MASK_TYPE.card } };
const iban: Mask = { type: 'custom', options: { mask: MASK_TYPE.shaba } };
const deposit: Mask = { type: 'custom', options: { mask: MASK_TYPE.deposit } };
const date: Mask = { type: 'custom', options: { mask: '9999/99/99' } };

/** Reads "12|34" as a text with its caret, and "1[23]4" as a text with a selection. */
const read = (field: string) => {
  const text = field.replace(/[|[\]]/g, '');
  const start = field.search(/[|[]/);
  // The opening bracket is still counted in the index of the closing one, hence the minus one:
  // "1[23]4" gives 1 and 3 in "1234".
  const end = field.includes(']') ? field.indexOf(']') - 1 : start;
  return { text, selection: { start, end } };
};

const edit = (field: string, key: string, mask?: Mask, maxLength?: number) => {
  const { text, selection } = read(field);
  const collapsed = selection.start === selection.end;
  // Without a selection, Backspace takes the character before the caret, so it needs a caret
  // behind at least one character. With a selection, both keys remove just that.
  const start = selection.start - (key === 'Backspace' && collapsed ? 1 : 0);
  const end = selection.end + (key === 'Delete' && collapsed ? 1 : 0);
  const written = key === 'Backspace' || key === 'Delete' ? '' : key;
  const after = editText(text, selection, text.slice(0, start) + written + text.slice(end), { mask, maxLength });
  return `${after.text.slice(0, after.caret)}|${after.text.slice(after.caret)}`;
};

// Deleting a separator takes the digit beside it, since the mask would add the separator again:
// "1,|234" becomes "|234" with Backspace, but "1|34" with Delete from "1|,234". Zeros left in
// front stay until another first digit is written.
test.each([
  ['a fourth digit', '123|', '4', '1,234|'],
  ['a digit in the middle', '1,2|34', '9', '12,9|34'],
  ['a Persian digit', '12|', '۳', '123|'],
  ['an Arabic digit', '12|', '٣', '123|'],
  ['a letter', '1,2|34', 'a', '1,2|34'],
  ['a zero among zeros', '1,000|,000', '0', '10,000,|000'],
  ['deleting a digit', '1,234|', 'Backspace', '123|'],
  ['deleting a separator backwards', '1,|234', 'Backspace', '|234'],
  ['deleting a separator forwards', '1|,234', 'Delete', '1|34'],
  ['replacing what is selected', '1,[234],567', '9', '19,|567'],
  ['pasting an amount as it is shown', '|', '\u200f۱٬۲۳۴٬۵۶۷ ریال', '1,234,567|'],
  ['pasting an amount with decimals', '|', '1,250.50', '1,250|'],
  ['pasting Persian decimals', '|', '۱۲۵۰۰۰٫۵۰ ریال', '125,000|'],
  ['pasting decimals behind a slash', '|', '۱۲۵۰۰۰/۵۰', '125,000|'],
  ['pasting groups parted by dots', '|', '1.250.000', '1,250,000|'],
  ['a digit in front of typed decimals', '1|2,500.50', '9', '19|2,500'],
  ['deleting a typed decimal mark', '12,500.|', 'Backspace', '12,500|'],
  ['a stray mark among digits', '12,5|00', '.', '12,5|00'],
  ['a digit after a zero', '0|', '5', '5|'],
  ['deleting the first digit', '1|,000,000', 'Backspace', '|000,000'],
  ['writing another first digit', '|000,000', '2', '2,|000,000'],
])('money: %s', (_, field, key, expected) => expect(edit(field, key, MONEY_MASK)).toBe(expected));

test.each([
  ['12500.50', '12,500.50|', '12,500'],
  ['12500/5', '12,500/5|', '12,500'],
  ['۱۲۵۰۰٫۵۰', '12,500٫۵۰|', '12,500'],
  ['1.250.000', '1,250,000|', '1,250,000'],
  ['.500', '500|', '500'],
])('typed key by key, %s shows as %s and is %s', (keys, shown, amount) => {
  // Each result, caret included, is the field for the next key. "1.25" still counts as decimals,
  // but the next 0 makes it "1,250".
  const field = [...keys].reduce((before, key) => edit(before, key, MONEY_MASK), '|');
  expect(field).toBe(shown);
  expect(applyMask(read(field).text, MONEY_MASK)).toBe(amount);
});

// Separators appear only once a character follows them, so deleting the 4 of "IR4" empties the
// field.
test.each([
  ['the fifth digit of a card', '6815|', card, '3', '6815-3|'],
  ['deleting the fifth digit', '6815-3|', card, 'Backspace', '6815|'],
  ['deleting the dash of a card', '6815-|3010', card, 'Backspace', '681|3-010'],
  ['a pasted card with blanks', '|', card, '6815 3010 1234 5678', '6815-3010-1234-5678|'],
  ['a digit in a full card', '6|815-3010-1234-56789', card, '9', '6|815-3010-1234-56789'],
  ['a pasted IBAN', '|', iban, 'ir47 0620 0000 0020 0123 4567 89', 'IR470620000000200123456789|'],
  ['the last digit of an IBAN', 'IR4|', iban, 'Backspace', '|'],
  ['what stands in front of an IBAN', 'IR|47', iban, 'Backspace', 'IR|47'],
  ['a deposit number', '020|', deposit, '۵', '0205|'],
  ['a date', '1403/1|', date, '2', '1403/12|'],
])('pattern: %s', (_, field, mask, key, expected) => expect(edit(field, key, mask)).toBe(expected));

// The limit applies to the number after masking: 989123456789 has twelve digits, but becomes
// 09123456789 with eleven.
test.each([
  ['a digit in a full number', '0912123|4567', '9', '0912123|4567'],
  ['another number over a full one', '[09121234567]', '+98 935 123 4567', '09351234567|'],
  ['the last key of a number with its country code', '98912345678|', '9', '09123456789|'],
])('mobile number: %s', (_, field, key, expected) =>
  expect(edit(field, key, MOBILE_INPUT.maskOptions, MOBILE_INPUT.maxLength)).toBe(expected),
);

// Without a mask, new text is cut from its end instead of being refused, and an emoji is dropped
// whole. Deleting adds nothing that could be cut, so it works even above the limit.
test.each([
  ['a number pasted with marks of direction', '|', '\u202a0012345679\u202c', 10, '0012345679|'],
  ['a longer text, cut where it was pasted', 'ab|cd', 'xyz', 6, 'abxy|cd'],
  ['a key in a full field', 'ab|cd', 'x', 4, 'ab|cd'],
  ['a shorter text than one that is too long already', 'abcdef|', 'Backspace', 3, 'abcde|'],
  ['an emoji that has only half the room', 'ab|', '🎁', 3, 'ab|'],
  ['words with their joiners', '|', 'می‌خواهم', undefined, 'می‌خواهم|'],
])('plain: %s', (_, field, key, maxLength, expected) => expect(edit(field, key, undefined, maxLength)).toBe(expected));

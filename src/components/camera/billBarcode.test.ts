/*
 * Checks how a barcode's digits are split into the bill's code and the payment id, and which texts
 * are refused.
 */
import { readBillBarcode } from './billBarcode';

const bill = '1234567890123';

// After the 13 digits of the code, 0000045678901 is left, which loses its five zeros. A missing
// payment id is '0', not an empty text.
test.each([
  ['the payment id without its leading zeros', `${bill}0000045678901`, true, '45678901'],
  ['every digit of a long payment id', `${bill}12345678901234567890123`, true, '12345678901234567890123'],
  ['no payment id when none was asked for', `${bill}0000045678901`, false, '0'],
  ['no payment id when there is none', bill, true, '0'],
  ['no payment id when it has only zeros', `${bill}0000`, true, '0'],
])("a bill's barcode gives its code and %s", (_, digits, hasPayId, payId) => {
  expect(readBillBarcode(digits, { barcodeLength: 13, hasPayId })).toEqual({ code: bill, payId });
});

test('a barcode with anything but Latin digits is no bill', () => {
  for (const text of ['ABC-1234567890123', '۱۲۳۴۵۶۷۸۹۰۱۲۳', '']) {
    expect(readBillBarcode(text, { barcodeLength: 13, hasPayId: true })).toBeUndefined();
  }
});

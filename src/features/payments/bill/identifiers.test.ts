import { billPaymentValidator, getAmountByPayId } from './identifiers';
import { kindOfBarcodes, kindOfContact, kindsOf } from './kinds';

const types = kindsOf(
  Object.fromEntries(
    ['water', 'paymentNumber', 'electricity', 'tel', 'mobile', 'drivingOffenses'].map((id) => [id, { title: id }]),
  ),
);

const WRONG = 'مقدار اشتباه است.';

it.each([
  ['water', '1234567890117', ''],
  ['water', '', 'وارد کردن این مقدار الزامی است.'],
  ['water', '12317', 'شماره قبض باید بین ۶ تا ۱۳ رقم باشد.'],
  ['water', '1234567890118', WRONG],
  ['water', '2345678901223', WRONG],
  ['water', '۱۲۳۴۵۶۷۸۹۰۱۱۷', WRONG],
  ['electricity', '2345678901223', ''],
  ['tel', '02188888888', ''],
  ['tel', '09121234567', WRONG],
  ['tel', '4567890123443', WRONG],
  ['mobile', '09121234567', ''],
  ['mobile', '091212345678', WRONG],
  ['paymentNumber', '200000', ''],
  ['paymentNumber', '200001', WRONG],
  ['paymentNumber', '0000000123455', ''],
])('judges the %s bill "%s"', (type, billId, message) => {
  expect(billPaymentValidator.validate({ billId, type, types }).billId.message).toBe(message);
});

it.each([
  ['123455', '123407', true],
  ['0000000123455', '0000123407', true],
  ['1234567890117', '123400158', true],
  ['1234567890117', '223400158', false],
  ['2345678901223', '123400158', false],
  ['123455', '', false],
  ['123455', '1234 7', false],
])('checks the bill id %s together with the payment id "%s"', (billId, paymentId, isValid) => {
  expect(billPaymentValidator.validate({ billId, paymentId, type: 'paymentNumber', types }).isValid).toBe(isValid);
});

it.each([
  ['0000123400152', '1234000'],
  ['123407', '1000'],
  ['0000000012345', '0'],
])('reads from the payment id %s the amount %s', (paymentId, amount) => {
  expect(getAmountByPayId(paymentId)).toBe(amount);
});

it.each([
  ['1', 'BILL_DRIVINGOFFENSES', 'drivingOffenses'],
  ['1234567890117', 'BILL_GAS', undefined],
  ['02188888888', undefined, 'tel'],
  ['09121234567', undefined, 'mobile'],
  ['1234567890117', undefined, 'water'],
  ['1234567890197', undefined, 'drivingOffenses'],
  ['1234567890107', undefined, 'paymentNumber'],
  ['123417', undefined, 'paymentNumber'],
])('finds the kind of %s, saved as %s', (number, subType, id) => {
  expect(kindOfContact({ number, subType }, types)?.id).toBe(id);
});

it('pays a barcode by its identifiers, wherever the bank lists that kind', () => {
  expect(kindOfBarcodes(types)?.id).toBe('paymentNumber');
});

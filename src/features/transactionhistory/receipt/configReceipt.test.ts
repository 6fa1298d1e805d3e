import type { ReceiptParams, TransactionDetail } from '../types';
import { configReceipt } from './configReceipt';
import { changeSourceFormat, getContactType, maskedNumber } from './parties';

const CARD = '6037991234567893';
const DONE = 'تراکنش با موفقیت انجام شد.';
const UNKNOWN = 'وضعیت تراکنش نامشخص می باشد.';

const receipt = (record: TransactionDetail, params?: Partial<ReceiptParams>) =>
  configReceipt({
    status: 'SUCCESSFUL',
    isTavoro: true,
    amount: 1000,
    source: { type: 'DEPOSIT', info: { accountNumber: '0101' } },
    destination: { number: CARD, contactType: 'CARD' },
    transferDetails: { receiptPdfUrl: '/receipt.pdf', ...record },
    ...params,
  });

describe.each([
  ['a transfer', {}, DONE],
  ['a top-up', { type: 'CHARGE' }, 'شارژ با موفقیت خریداری شد.'],
  ['a package from the history', { type: 'PACKAGE' }, 'بسته اینترنتی با موفقیت خریداری شد.'],
  ['an instalment', { type: 'LOAN_PAYMENT' }, 'پرداخت تسهیلات با موفقیت انچام شد.'],
  ['a booking of the bank', { isTavoro: false, type: 'CHARGE' }, 'انجام شد'],
])('the receipt of %s', (_, params, done) => {
  test.each([
    ['SUCCESS', 'SUCCESS', done],
    [undefined, 'SUCCESS', done],
    ['FAILED', 'FAILED', 'تراکنش ناموفق'],
    ['UNKNOWN', 'UNKNOWN', UNKNOWN],
    ['SUSPENDED', 'UNKNOWN', UNKNOWN],
    ['SUCCESSFUL', 'SUCCESS', done],
  ])('tells the status %s as %s', (status, outcome, message) => {
    expect(receipt({ status, message: 'انجام شد' }, params)).toMatchObject({ outcome, message });
  });
});

test("a failure is told in the bank's own words too", () => {
  const message = 'کیف پول مقصد غیرفعال است.';
  expect(receipt({ status: 'FAILED', message }, { isTavoro: false }).reason).toBe(message);
});

test.each<[boolean, TransactionDetail, Partial<ReceiptParams>]>([
  [true, {}, {}],
  [true, { status: 'UNKNOWN' }, { type: 'PAYA' }],
  [true, { transactionDetailActionType: ['REPEAT_TRANSACTION'] }, {}],
  [false, { transactionDetailActionType: ['VIEW_RECEIPT'] }, {}],
  [false, {}, { isTavoro: false }],
  [false, {}, { source: undefined }],
  [false, { pureType: 'DRIVING_OFFENSE' }, {}],
  ...['BILL', 'CHARGE', 'PACKAGE', 'GIFT_PAYMENT', 'DRIVING_OFFENSE', 'PRESENT_SEND', 'RIAL_BUY'].map(
    (type): [boolean, TransactionDetail, Partial<ReceiptParams>] => [false, {}, { type }],
  ),
])('offers to repeat: %s, for %j opened with %j', (offered, record, params) => {
  expect(receipt(record, params).canRepeat).toBe(offered);
});

test.each<[boolean, TransactionDetail, boolean]>([
  [true, {}, true],
  [false, {}, false],
  [false, { status: 'SUSPENDED' }, true],
  [false, { receiptPdfUrl: null }, true],
  [true, { status: 'UNKNOWN', pureType: 'RIAL_BUY' }, false],
])('offers a PDF: %s, for %j, made in the app: %s', (offered, record, isTavoro) => {
  expect(receipt(record, { isTavoro }).hasPdf).toBe(offered);
});

test.each([
  [CARD, '603799******7893'],
  ['120170000000113045670012', '12017000************0012'],
  ['0102044710005', '010*****10005'],
])('masks %s by its own kind', (number, masked) => {
  expect(maskedNumber(number)?.replaceAll('\u200e', '')).toBe(masked);
});

test('a repeated transfer goes from and to the right kinds of account', () => {
  expect(['PAYA', 'SATNA', 'POL', 'NORMAL', 'CARD', 'DEPOSITTOCARD'].map(getContactType)).toEqual([
    ...['IBAN', 'IBAN', 'IBAN'],
    ...['DEPOSIT', 'CARD', 'DEPOSITTOCARD'],
  ]);
  expect(changeSourceFormat({ number: CARD, contactType: 'DEPOSIT' })).toEqual({ type: 'CARD', info: { pan: CARD } });
  expect(changeSourceFormat({ number: '0101', contactType: 'CARD' })).toEqual({
    type: 'DEPOSIT',
    info: { accountNumber: '0101' },
  });
});

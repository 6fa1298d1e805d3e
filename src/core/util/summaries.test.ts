import { createPaymentMessage, createTransferMessage } from './summaries';

const AMOUNT = '1٬000';

it('sums up a payment, with the numbers it has', () => {
  expect(
    createPaymentMessage({
      type: 'CHARGE',
      amount: AMOUNT,
      source: '0200123456780',
      trackingCode: '77',
      subject: '09120000001',
    }),
  ).toBe(`خرید شارژ 09120000001 با مبلغ ${AMOUNT} ریال از سپرده \n 0200123456780 \nکد پیگیری:77\n`);
});

it.each([
  [
    'a transfer to somebody',
    {
      type: 'CARD',
      destination: { fullName: 'سارا' },
      sourceNumber: '1',
      destinationNumber: '2',
      trackingCode: '77',
      closing: 'تاورو',
    },
    `واریز مبلغ ${AMOUNT} ریال از کارت 1  به کارت 2 سارا\nکد پیگیری: 77\nتاورو`,
  ],
  ['a withdrawal', { sourceNumber: '1', depositId: '5' }, `برداشت مبلغ ${AMOUNT} ریال از سپرده 1\nشناسه واریز: 5\n`],
])('sums up %s', (_, details, text) => {
  expect(createTransferMessage({ amount: AMOUNT, ...details })).toBe(text);
});

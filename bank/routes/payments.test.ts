/** @jest-environment node */
import { amountOfBill, withCheckDigit } from '../books/bills';
import type { CodeType } from '../books/configuration';
import { issuedBillsOf } from '../books/directdebits';
import { savedOf } from '../books/saved';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// The bank is shared by all tests, so bills paid or removed in one test are put back before the
// next.
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

const sara = () => bank.steer.customer(PEOPLE.sara.nationalCode);
/**
 * Looks the account up on each call, so the balance is current both before and after a payment.
 */
const deposit = (owner = sara()) => bank.steer.books.ledger.accountsOf(owner)[0]!;
/**
 * Asks for a new code of the given type and pays from Sara's first account, unless the body names
 * another.
 */
const order = async (type: CodeType, path: string, body: object) =>
  (
    await phone.send(
      'POST',
      path,
      { account: deposit().accountNumber, ...body },
      { actionOtp: await phone.askForCode(type) },
    )
  ).body;

/**
 * The amount has to agree with the paymentId: the first case of the refusals below changes nothing
 * but the amount.
 */
const water = { billId: '1234567890117', paymentId: '123400158', amount: 1_234_000, saveContact: true };
const offer = {
  cellNumber: '09121112233',
  operatorCode: 'MCI',
  chargeType: 'CREDIT',
  packageId: 'MCI-CREDIT-1',
  amount: 99_000,
};

it('takes a bill once, and saves it', async () => {
  const before = deposit().balance;
  // The answer carries the id of the saved contact, which must be the last entry in Sara's list.
  const { contactId } = await order('BILL_PAYMENT', '/refund/bill/payment', water);
  expect(savedOf(sara()).at(-1)).toMatchObject({ id: contactId, subType: 'BILL_WATER', number: water.billId });
  expect(await order('BILL_PAYMENT', '/refund/bill/payment', water)).toMatchObject({ code: 'BILL_ALREADY_PAID' });
  // The balance falls by one payment, so the refused second try took nothing.
  expect(deposit().balance).toBe(before - water.amount);
});

it.each([
  ['WATER', water.billId],
  ['ELECTRICITY', withCheckDigit('823451120312')],
  ['TEL', '02188888888'],
  ['MOBILE_NOW', '09121112233'],
  ['DRIVINGOFFENSES', withCheckDigit('123459')],
])('tells of a %s bill until it is paid', async (billingType, parameter) => {
  // The type can be changed while the parameter stays, which the last check uses to ask for a GAS
  // bill under a number of another kind.
  const inquire = async (type = billingType) =>
    (await phone.send('GET', `/refund/bill/inquiry?billingType=${type}&parameter=${parameter}`)).body;
  const before = deposit().balance;
  const { billId, payId, amount } = await inquire();
  // Pays with exactly what the inquiry returned, so the two routes must agree on ids and amount.
  await order('BILL_PAYMENT', '/refund/bill/payment', { billId, paymentId: payId, amount });
  expect(before - deposit().balance).toBe(amount);
  // A paid bill is still found, but with an empty payId there is nothing left to pay.
  expect(await inquire()).toMatchObject({ payId: '' });
  expect(await inquire('GAS')).toMatchObject({ code: 'BILL_NOT_FOUND' });
});

// Each body differs from a valid one in what its code names. The package case keeps an MCI package
// but names another operator, and the top-up of 2,000,001 is one rial above a round limit.
it.each([
  ['AMOUNT_MISMATCH', 'BILL_PAYMENT', '/refund/bill/payment', { ...water, amount: 1000 }],
  ['AMOUNT_MISMATCH', 'BUY_PACKAGE', '/package/buy', { ...offer, amount: 90_000 }],
  ['UNKNOWN_PACKAGE', 'BUY_PACKAGE', '/package/buy', { ...offer, operatorCode: 'IRANCELL' }],
  ['AMOUNT_OUT_OF_RANGE', 'BUY_CHARGE', '/topup/buy', { ...offer, chargeType: 'NORMAL', amount: 2_000_001 }],
  ['UNKNOWN_CHARGE_TYPE', 'BUY_CHARGE', '/topup/buy', { ...offer, chargeType: 'SURPRISE_IRANCELL' }],
] as const)('refuses with %s at %s, and books nothing', async (code, type, path, body) => {
  const before = deposit().balance;
  expect(await order(type, path, body)).toMatchObject({ code });
  expect(deposit().balance).toBe(before);
});

it.each([
  ['pays a waiting bill on its day', undefined, 'PAID'],
  ['takes nothing once the direct debit is removed', '/bill-inquiry/521', 'CANCELED'],
  ['takes nothing once the saved bill is deleted', '/contact/501', 'CANCELED'],
])('%s', async (_title, deleted, status) => {
  const before = deposit().balance;
  // The object is held before the deletion and read again at the end, so the test sees the status
  // change on the issued bill itself.
  const bill = issuedBillsOf(sara()).find((issued) => issued.status === 'WAITING')!;
  // Deleting comes before the clock moves, while the bill is still waiting.
  if (deleted) await phone.send('DELETE', deleted);
  bank.steer.clock.advance({ days: 4 });
  await phone.signIn();
  // Asks for the bills on the later day before status and balance are compared.
  await phone.send('GET', '/bill');
  // A canceled bill takes 0 rials. A paid one takes the amount that amountOfBill reads from its
  // paymentId.
  expect([bill.status, before - deposit().balance]).toEqual([status, deleted ? 0 : amountOfBill(bill.paymentId)]);
});

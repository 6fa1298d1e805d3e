/** @jest-environment node */
import { LOAN_IDS } from '../seed/loanrequestsLoans';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
// One bank serves all tests of the file. The reset and the new sign-in before each test keep
// payments and settlement requests from reaching the next one.
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

/**
 * Looked up anew on each call, so a balance read after a payment is the current one.
 */
const deposit = () => bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode))[0]!;
const inquire = async (loanId: string) =>
  (await phone.send('POST', `/loans/loanGeneralInfo?loanId=${loanId}`, {})).body;
const settle = async (loanNumber: string) =>
  (await phone.send('POST', '/loan-settlement/request', { loanNumber })).body;
/**
 * Asks for a new code per payment and returns the body, so that a refusal can be matched by its
 * code.
 */
const pay = async (loanId: string, amount: number) => {
  const order = { fromAccount: deposit().accountNumber, loanId, amount };
  const actionOtp = await phone.askForCode('SELVANE_LOAN_PAYMENT');
  return (await phone.send('POST', '/loans/payment/selvane', order, { actionOtp })).body;
};

test('amount 0 takes what the inquiry named, down to the last rial of a loan', async () => {
  // Of 40,250,000 payable, the first 0 takes the 5,250,000 due and leaves 35,000,000, so
  // 35,000,001 is one rial too many. After 34,000,000 more, the last 0 takes the remaining
  // 1,000,000, and the three payments add up to the full 40,250,000.
  const before = deposit().balance;
  expect(await inquire(LOAN_IDS.overdue)).toMatchObject({
    currentInstallmentAmount: '5250000',
    payableAmount: '40250000',
  });
  await pay(LOAN_IDS.overdue, 0);
  expect(deposit().balance).toBe(before - 5_250_000);

  expect(await pay(LOAN_IDS.overdue, 35_000_001)).toMatchObject({ code: 'AMOUNT_OUT_OF_RANGE' });
  await pay(LOAN_IDS.overdue, 34_000_000);
  expect(await inquire(LOAN_IDS.overdue)).toMatchObject({ currentInstallmentAmount: '1000000' });
  await pay(LOAN_IDS.overdue, 0);
  expect(await pay(LOAN_IDS.overdue, 0)).toMatchObject({ code: 'LOAN_SETTLED' });
  expect(deposit().balance).toBe(before - 40_250_000);
});

test('settlement is asked for once, by the borrower, where the loan allows it', async () => {
  expect(await settle(LOAN_IDS.car)).toEqual({});
  expect(await settle(LOAN_IDS.car)).toMatchObject({ code: 'SETTLEMENT_REQUESTED' });
  // A loan that can't be settled online and one that Sara didn't borrow are told apart by their
  // codes.
  expect(await settle(LOAN_IDS.overdue)).toMatchObject({ code: 'CANT_SETTLEMENT' });
  expect(await settle(LOAN_IDS.guaranteed)).toMatchObject({ code: 'LOAN_NOT_FOUND' });
});

test('a stranger reads no contract', async () => {
  const stranger = await new Phone(bank, PEOPLE.parisa).signIn();
  // Expects the loan to be refused, not the file, so the answer doesn't tell whether file 1
  // exists.
  const { body } = await stranger.send('GET', `/loans/contracts/files?fileId=1&loanId=${LOAN_IDS.car}`);
  expect(body).toMatchObject({ code: 'LOAN_NOT_FOUND' });
});

/** @jest-environment node */
import { DEPOSITS } from '../seed/depositaccounts';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// The reset comes before the sign-in, so each case starts from the seeded deposits with a fresh
// session.
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.parisa).signIn();
});

it.each([
  ['with blocks', DEPOSITS.withBlocks, DEPOSITS.free],
  ['of the kind that stays open', DEPOSITS.neverClosed, DEPOSITS.free],
  ['with a balance and no target', DEPOSITS.free, null],
  ['into itself', DEPOSITS.free, DEPOSITS.free],
  ['into a dormant one', DEPOSITS.free, DEPOSITS.dormant],
  ['without the right to withdraw', DEPOSITS.needsSignature, DEPOSITS.free],
])('refuses to close a deposit %s', async (_why, accountNumber, toAccountNumber) => {
  // The list is compared as a whole, so a refusal that had already moved money or closed something
  // would be noticed.
  const before = await phone.send('GET', '/deposits');
  expect((await phone.send('POST', '/deposits/close', { accountNumber, toAccountNumber })).status).toBe(400);
  expect(await phone.send('GET', '/deposits')).toEqual(before);
});

// Of a balance of 3,000,000, blocks leave 2,000,000 free. One rial more is refused, exactly that
// much is allowed and leaves 0, and the balance itself doesn't change in any of the cases.
it.each([
  ['0', 400],
  ['2000001', 400],
  ['2000000', 200],
])('answers a block of %s where 2,000,000 are free with %i', async (amount, status) => {
  const order = { accountNumber: DEPOSITS.withBlocks, action: 'BLOCK', amount };
  // The code is requested with the same order that is sent afterwards.
  const actionOtp = await phone.askForCode('MODIFY_BLOCK_STATE_FOR_ACCOUNT', order);
  expect((await phone.send('PATCH', '/deposits/modify-block-state', order, { actionOtp })).status).toBe(status);
  expect((await phone.send('GET', `/deposits/${order.accountNumber}`)).body).toMatchObject({
    currentBalance: 3_000_000,
    availableBalance: status === 200 ? 0 : 2_000_000,
  });
});

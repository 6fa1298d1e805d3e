/** @jest-environment node */
import { holdingsOf } from '../books/funds';
import { FUNDS } from '../seed/extraservicesFunds';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

const deposit = () => bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode))[0]!;
/**
 * Read afresh on each call, so the units and orders are those after the latest request.
 */
const holding = () => holdingsOf(deposit().owner)[0]!;
const { dsCode, purchaseNav, saleNav } = FUNDS.nilavand;

/**
 * Sends an order that is valid for the first holding unless the given fields override it. Each
 * order asks for its own code, for the action that matches its kind.
 */
const order = async (kind: 'issue' | 'revoke', fields: object) => {
  const body = { dsCode, account: deposit().accountNumber, licenseNumber: holding().licenseNumber, ...fields };
  const actionOtp = await phone.askForCode(kind === 'issue' ? 'INVESTMENT_ISSUE' : 'INVESTMENT_REVOKE');
  return (await phone.send('POST', `/investments/${kind}`, body, { actionOtp })).body;
};

test('confirmed orders bring their units, the change and the redeemed money, once', async () => {
  const before = deposit().balance;
  await order('issue', { amount: '5000000' });
  await order('revoke', { fundUnit: '2' });
  // Before confirmation only what the customer gives up has gone: 5,000,000 from the deposit, and
  // 2 of the 12 units.
  expect([deposit().balance, holding().units]).toEqual([before - 5_000_000, 10]);

  bank.steer.clock.advance({ minutes: 2 });
  await phone.send('GET', '/deposits');
  // The second request shows that confirmed orders aren't booked again.
  await phone.send('GET', '/deposits');
  // The 5,000,000 buys 4 whole units and the rest comes back, so only their price is missing. The
  // units go from 10 to 14, and the 2 redeemed ones bring in their sale price.
  expect([deposit().balance, holding().units]).toEqual([before - 4 * purchaseNav + 2 * saleNav, 14]);
});

// The amount of exactly one unit's price fails for lack of the margin, and 13 units are one more
// than the 12 held. The closed fund must be one that the customer has joined, since a missing
// registration is refused first.
test.each([
  ['AMOUNT_TOO_LOW', 'issue', { amount: String(purchaseNav) }],
  ['INSUFFICIENT_BALANCE', 'issue', { amount: '900000000000' }],
  ['NOT_REGISTERED', 'issue', { amount: '5000000', dsCode: FUNDS.gold.dsCode }],
  ['FUND_CLOSED', 'issue', { amount: '5000000', dsCode: FUNDS.shares.dsCode }],
  ['INVALID_UNITS', 'revoke', { fundUnit: '0' }],
  ['INVALID_UNITS', 'revoke', { fundUnit: '13' }],
  ['LICENSE_NOT_FOUND', 'revoke', { fundUnit: '1', licenseNumber: '1' }],
] as const)('%s refuses %s of %j and books nothing', async (code, kind, fields) => {
  // Balance, units and number of orders together show that a refused order left nothing behind,
  // not even a waiting entry.
  const state = () => [deposit().balance, holding().units, holding().orders.length];
  const before = state();
  expect(await order(kind, fields)).toMatchObject({ code });
  expect(state()).toEqual(before);
});

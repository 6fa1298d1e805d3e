/** @jest-environment node */
import { DEPOSITS } from '../seed/depositaccounts';
import { PRODUCTS, SARAS_SIGNATURE } from '../seed/depositaccountsOpening';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
let signers: { signSerial: unknown }[];
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// Prepares all that an opening needs: a stored signature and the accepted rules of the long-term
// product. Only that product is approved, which the case with the short-term one relies on.
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.parisa).signIn();
  const { body } = await phone.send('POST', '/signature', { signatureBase64Image: SARAS_SIGNATURE });
  signers = [{ signSerial: body.signSerial }];
  await phone.send('POST', '/account-opening/approve', { id: PRODUCTS.longTerm.id });
});

// The paying deposit holds 20,000,000 rials, and the fee is 250,000.
const open = (changes: object) =>
  phone.send('POST', '/account-opening/open', {
    accountOpeningOfferId: PRODUCTS.longTerm.id,
    accountNumberToChargeFees: DEPOSITS.neverClosed,
    accountNumberToWithdrawInitialDepositAmount: DEPOSITS.neverClosed,
    accountNumberToDepositInterest: DEPOSITS.free,
    initialDepositAmount: 19_750_000,
    interestPayingDayOfMonth: 29,
    signers,
    ...changes,
  });

// 19,750,000 and the fee of 250,000 add up to exactly the 20,000,000 on the paying deposit, so the
// sum may use up the balance completely.
it('opens a deposit with the payer’s last rial', async () => {
  const { body } = await open({});
  expect((await phone.send('GET', `/deposits/${String(body.accountNumber)}`)).body.currentBalance).toBe(19_750_000);
  expect((await phone.send('GET', `/deposits/${DEPOSITS.neverClosed}`)).body.currentBalance).toBe(0);
});

// Each case changes one field of an order that would succeed. The first asks for 20,000,001 in
// all, one rial more than there is, and the 30th is one day after the last that is allowed.
it.each([
  ['that leaves too little for the fee', { initialDepositAmount: 19_750_001 }],
  ['below the least amount', { initialDepositAmount: 9_999_999 }],
  ['whose rules weren’t accepted', { accountOpeningOfferId: PRODUCTS.shortTerm.id }],
  ['with another customer’s signature', { signers: [{ signSerial: 1 }] }],
  ['without a signature', { signers: [{}] }],
  ['with profit on the 30th', { interestPayingDayOfMonth: 30 }],
  ['with an unknown group', { depositGroup: '1' }],
])('refuses an opening %s, and books nothing', async (_why, changes) => {
  const before = await phone.send('GET', '/deposits');
  expect((await open(changes)).status).toBe(400);
  expect(await phone.send('GET', '/deposits')).toEqual(before);
});

// Omid has no deposit yet, so his order names no paying account and no amount. Signatures and
// accepted rules belong to one customer, which is why he has to provide both again.
it('opens a first deposit free of charge, and then allows what needs one', async () => {
  phone = await new Phone(bank, PEOPLE.omid).signIn();
  const allowed = async () => (await phone.send('GET', '/auth/whoami')).body.permissions;
  expect(await allowed()).toContain('open_first_deposit');
  expect(await allowed()).not.toContain('bill_payment');

  const { body } = await phone.send('POST', '/signature', { signatureBase64Image: SARAS_SIGNATURE });
  const { id } = PRODUCTS.interestFree;
  await phone.send('POST', '/account-opening/approve', { id });
  const first = { accountOpeningOfferId: id, signers: [{ signSerial: body.signSerial }] };
  expect((await phone.send('POST', '/account-opening/open', first)).body.chargeAmount).toBe(0);
  expect(await allowed()).toContain('bill_payment');
  // Having a deposit ends the permission to open a first one, but it doesn't bring every other
  // permission with it.
  for (const key of ['open_first_deposit', 'reissue_card']) expect(await allowed()).not.toContain(key);
});

// The signature is a valid one, so the refusal can only come from the deposit's own condition.
it('grants no withdrawal right that waits for the customer’s own mobile number', async () => {
  const grant = { account: DEPOSITS.needsOwnNumber, signers };
  expect((await phone.send('POST', '/accountConditions/update', grant)).status).toBe(400);
});

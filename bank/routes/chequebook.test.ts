/** @jest-environment node */
import type { CodeType } from '../books/configuration';
import { chequeBookOf, sayadIdOf } from '../seed/chequebook';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

const { sara, kaveh, parisa } = PEOPLE;

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, sara).signIn();
});

/**
 * Fetches a fresh code for the action and sends it along with the order, so 'issue' asks for a
 * code of type CHEQUE_ISSUE. Only the refusal code of the answer comes back, which means that
 * undefined stands for an accepted order in the tests below.
 */
const order = async (from: Phone, action: string, body: object) => {
  const actionOtp = await from.askForCode(`CHEQUE_${action.toUpperCase()}` as CodeType);
  return (await from.send('POST', `/cheque/${action}?personType=1`, body, { actionOtp })).body.code;
};

/**
 * The second argument picks the leaf within the customer's book and counts from 1, so `large` is
 * the entry at index 1 of Kaveh's book in the last test.
 */
const waiting = sayadIdOf(kaveh.nationalCode, 1);
const large = sayadIdOf(kaveh.nationalCode, 2);
const blocked = sayadIdOf(kaveh.nationalCode, 3);
const to = (idCode: string, shahabId = '') => ({
  receivers: [{ idCode, idType: 1, name: 'گیرنده', shahabId }],
  description: 'خرید',
});
const leaf = { sayadId: sayadIdOf(sara.nationalCode, 1), seriesNo: '9401', serialNo: '731501', dueDate: '14060105' };
/**
 * An order that is accepted as it stands. The refused cases spread it and spoil one thing each, so
 * the expected code can be traced to that change.
 */
const issue = { ...leaf, ...to(parisa.nationalCode), amount: 5000 };

// The two transfers carry no reason and still get the codes for an unconfirmed and a blocked
// cheque, because the state is checked before the handover is read.
test.each([
  ['issue', { ...issue, sayadId: sayadIdOf(kaveh.nationalCode, 4) }, 'CHEQUE_NOT_FOUND'],
  ['issue', { ...issue, amount: 1_000_000_001 }, 'REASON_REQUIRED'],
  ['issue', { ...issue, ...to(parisa.nationalCode, '1') }, 'INVALID_RECEIVER'],
  ['issue', { ...issue, ...to(sara.nationalCode) }, 'RECEIVER_IS_SENDER'],
  ['issue', { ...issue, toIban: `IR${'1'.repeat(24)}` }, 'INVALID_IBAN'],
  ['transfer', { sayadId: waiting, ...to(parisa.nationalCode) }, 'CHEQUE_NOT_CONFIRMED'],
  ['transfer', { sayadId: blocked, ...to(parisa.nationalCode) }, 'CHEQUE_BLOCKED'],
  ['accept', { sayadId: large, accept: 0, acceptDescription: 'نه' }, 'CHEQUE_ALREADY_ANSWERED'],
])('%s of %j is refused with %s', async (action, body, code) => {
  expect(await order(phone, action, body)).toBe(code);
});

test('a leaf is issued once', async () => {
  expect(await order(phone, 'issue', issue)).toBeUndefined();
  expect(await order(phone, 'issue', issue)).toBe('CHEQUE_ALREADY_ISSUED');
});

// Follows one cheque through two handovers and back. The second transfer fails because Parisa is
// now the last link of the chain, and her rejection makes Sara the holder again, so Sara can
// return the cheque to Kaveh.
test('a transferred cheque is out of its giver’s hands until it is rejected', async () => {
  const parisas = await new Phone(bank, parisa).signIn();
  const transfer = { sayadId: large, reason: '1', ...to(parisa.nationalCode) };
  // Parisa isn't among the receivers yet, so the cheque counts as not found for her.
  expect((await parisas.send('GET', `/cheque/inquiry?personType=1&sayadId=${large}`)).status).toBe(400);
  expect(await order(phone, 'transfer', transfer)).toBeUndefined();
  expect(await order(phone, 'transfer', transfer)).toBe('CHEQUE_NOT_HELD');

  expect(await order(parisas, 'accept', { sayadId: large, accept: 0, acceptDescription: 'نه' })).toBeUndefined();
  expect(await order(phone, 'cancel', { sayadId: large, cancelDescription: 'تسویه شد' })).toBeUndefined();
  expect(chequeBookOf(bank.steer.customer(kaveh.nationalCode))[1]).toMatchObject({ state: 'RETURNED', chain: [] });
});

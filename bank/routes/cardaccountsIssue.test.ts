/** @jest-environment node */
import { cardNumber, depositNumber, OWN_CARDS } from '../books/numbers';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

const DAILY = depositNumber(1234567);
const on = (accountNumber: string) => ({ accountNumber, chargeAccountNumber: accountNumber });
const postalAddress = { provinceId: 1, townId: 101, street: 'خیابان بهار', houseNumber: '7', floor: '2' };
/**
 * A complete order that the bank accepts. Each case changes just the fields it is about.
 */
const DEBIT = { type: 'DEBIT_CARD', ...on(DAILY), templateId: 1, postalCode: '1234567890', postalAddress };
/**
 * Merged over DEBIT, this keeps the paying deposit and the delivery address.
 */
const GIFT = { type: 'GIFT_CARD', templateId: 31, textOnPan: ' تولدت مبارک', amount: 5_000_000 };

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

/**
 * The code is asked for with the same body that is then sent, so both must come from one merged
 * object.
 */
async function order(changes: object) {
  const body = { ...DEBIT, ...changes };
  return phone.send('POST', '/cards/issue', body, { actionOtp: await phone.askForCode('ISSUE_CARD', body) });
}

/**
 * Reads the books at the time of the call. If the card is missing, the result is undefined and
 * fails the comparison with a status.
 */
const statusOfOldCard = () =>
  bank.steer.books.cards.find(({ pan }) => pan === cardNumber(OWN_CARDS, 101234567))?.own?.status;
/**
 * A fee or a purse would add a move, and an issued card would add a card, so equal counts show
 * that a refusal came before any booking.
 */
const counts = () => [bank.steer.books.ledger.moves.length, bank.steer.books.cards.length];
const REFUSED = { status: 400, body: { code: 'CARD_ISSUE_REFUSED' } };

// Each row breaks one rule of the order. The text of 62 characters is one longer than the limit of
// 61, and town 201 is not in province 1.
it.each([
  ['a long-term deposit', on(depositNumber(1234601))],
  ['a branded card on the wrong kind of deposit', { type: 'MIRVO_CARD', templateId: 11 }],
  ['a short postal code', { postalCode: '123456789' }],
  ['a city of another province', { postalAddress: { ...postalAddress, townId: 201 } }],
  ['a design of another type', { templateId: 31 }],
  ['an amount that is not offered', { ...GIFT, amount: 1_500_000 }],
  ['a text that does not fit', { ...GIFT, textOnPan: 'م'.repeat(62) }],
])('refuses %s and books nothing', async (_, changes) => {
  const before = counts();
  expect(await order(changes)).toMatchObject(REFUSED);
  expect(counts()).toEqual(before);
});

it('takes no fee for a gift that the deposit can pay only without it', async () => {
  const account = bank.steer.books.ledger.accounts.find(({ accountNumber }) => accountNumber === DAILY);
  // Blocks all but the 5,000,000 of the gift itself, so the amount alone would pass and amount
  // plus fee does not.
  account?.blocked.push({ amount: account.balance - GIFT.amount, description: '', timestamp: 0 });
  const before = counts();
  expect(await order(GIFT)).toMatchObject(REFUSED);
  expect(counts()).toEqual(before);
});

it('fills a gift card and leaves the deposit’s own card alone', async () => {
  await order(GIFT);
  expect(bank.steer.books.cards.at(-1)?.own?.account.balance).toBe(GIFT.amount);
  expect(statusOfOldCard()).toBe('ACTIVE');
});

// The first order blocks the old card at once, although the new one is not ready. Three minutes
// later that card must still count as pending.
it('cancels the old card for a new one, and takes no second order while that is being made', async () => {
  expect((await order({})).status).toBe(200);
  expect(statusOfOldCard()).toBe('BLOCK');
  bank.steer.clock.advance({ minutes: 3 });
  expect(await order({})).toMatchObject(REFUSED);
});

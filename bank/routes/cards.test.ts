/** @jest-environment node */
import { USUAL_SECRETS } from '../books/cards';
import { cardNumber, isCardNumber } from '../books/numbers';
import { CARD_NUMBERS } from '../seed/cardkinds';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// The sign-in follows the reset, so each test starts with a phone that is signed in to the fresh
// bank.
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

const cardWith = (number: string) => bank.steer.books.cards.find(({ pan }) => pan === number);
/**
 * A valid card of another bank, which the tests can add as it is or spoil in one field.
 */
const form = { pan: cardNumber('610433', 1), expireYear: '09', expireMonth: '07' };

it('has seeded only cards that money can be sent to', () => {
  expect(bank.steer.books.cards.filter(({ pan }) => !isCardNumber(pan))).toEqual([]);
});

// The last number has this bank's prefix but is not one of the customer's cards, so it gets past
// the check for duplicates and fails on the holder.
it.each([
  [{ pan: '' }, 'INVALID_CARD_NUMBER'],
  [{ expireMonth: '' }, 'INVALID_EXPIRY'],
  [{ pan: CARD_NUMBERS.otherBank }, 'CARD_ALREADY_EXISTS'],
  [{ pan: cardNumber('681530', 102200145) }, 'CARD_OF_ANOTHER'],
])('refuses to add a card with %j', async (fault, code) => {
  expect(await phone.send('POST', '/cards', { ...form, ...fault })).toMatchObject({ status: 400, body: { code } });
});

it("changes the number of another bank's card only, and keeps what the form leaves out", async () => {
  const [other, own] = [cardWith(CARD_NUMBERS.otherBank), cardWith(CARD_NUMBERS.debit)];
  // The form has another number than the debit card, and the number of this bank's cards is fixed.
  expect((await phone.send('PATCH', `/cards/${own?.id}`, form)).status).toBe(400);
  await phone.send('PATCH', `/cards/${other?.id}`, form);
  // The form has no title, so the seeded one must survive.
  expect(other).toMatchObject({ ...form, title: 'کارت حقوق' });
});

it('keeps the money of a gift card that is taken off the list, apart from the deposits', async () => {
  // Deleting merely hides a card of this bank. The statement below must therefore still find it by
  // its number, with all its money.
  await phone.send('DELETE', `/cards/${cardWith(CARD_NUMBERS.gift)?.id}`);
  const lists = [await phone.send('GET', '/cards'), await phone.send('GET', '/deposits')];
  // Searching the whole text of both answers also catches the purse if it turned up as a deposit
  // under its title.
  expect(JSON.stringify(lists)).not.toContain('هدیه');
  const { body } = await phone.send('POST', '/cards/statements', { cardNumber: CARD_NUMBERS.gift, ...USUAL_SECRETS });
  expect(body).toMatchObject({ currentBalance: 7_500_000 });
});

// The first row changes nothing and shows that the inquiry itself is correct; the others each
// spoil one field.
it.each([
  [{}, 200],
  [{ cvv2: '999' }, 400],
  [{ expDate: '0011' }, 400],
  [{ pin: '1' }, 400],
  [{ cardNumber: CARD_NUMBERS.warm }, 400],
])('answers a balance inquiry with %j by %i', async (fault, status) => {
  // The month is written out, so this relies on the seeded debit card expiring in month 11.
  const expDate = `${cardWith(CARD_NUMBERS.debit)?.expireYear}11`;
  const inquiry = { cardNumber: CARD_NUMBERS.debit, expDate, ...USUAL_SECRETS, ...fault };
  expect((await phone.send('POST', '/cards/balance', inquiry)).status).toBe(status);
});

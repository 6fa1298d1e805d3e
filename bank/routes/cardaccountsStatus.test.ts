/** @jest-environment node */
import { USUAL_SECRETS } from '../books/cards';
import { CARD_NUMBERS } from '../seed/cardkinds';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(() => bank.steer.reset());

// The last column is the status after the request, so each refusal also proves that the card was
// left alone. Another bank's card has no status here, hence undefined.
it.each([
  ['block', 'debit', {}, 200, 'BLOCK'],
  ['block', 'debit', { pin: '7654321' }, 400, 'ACTIVE'],
  ['block', 'debit', { cvv2: null }, 400, 'ACTIVE'],
  ['block', 'otherBank', {}, 400, undefined],
  ['active', 'embossing', {}, 200, 'ACTIVE'],
  ['active', 'embossing', { pan: CARD_NUMBERS.debit }, 400, 'EMBOSSING'],
  ['active', 'inProduction', {}, 400, 'SENT_FOR_CARD_ISSUE'],
  ['active/pin2', 'warm', {}, 400, 'WARM'],
  ['active/pin2', 'debit', { expDate: '0101' }, 400, 'ACTIVE'],
] as const)('answers %s of the %s card with %j by %i, and leaves it %s', async (order, name, changes, code, status) => {
  const phone = await new Phone(bank, PEOPLE.sara).signIn();
  const card = bank.steer.books.cards.find(({ pan }) => pan === CARD_NUMBERS[name]);
  // Year and month in the order in which checkSecrets joins them.
  const expDate = `${card?.expireYear}${card?.expireMonth}`;
  // The changes come last, so that they override the correct details.
  const body = { ...USUAL_SECRETS, expDate, pan: card?.pan, activationType: 'SMS', ...changes };
  expect((await phone.send('POST', `/cards/${card?.id}/${order}`, body)).status).toBe(code);
  // This is the object found before the request. It shows the new status because the handler
  // changes the card in place.
  expect(card?.own?.status).toBe(status);
});

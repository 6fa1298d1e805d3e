/** @jest-environment node */
import type { CodeType } from '../books/configuration';
import { contactsOf } from '../books/contacts';
import { cardNumber, depositNumber, iban, OWN_CARDS } from '../books/numbers';
import { OUTSIDERS } from '../seed/month';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

const BUSINESS = depositNumber(1234702);
const HOUSE = depositNumber(1234601);
const REZA = depositNumber(2200145);
const CARD = cardNumber(OWN_CARDS, 101234567);
const LANDLORD = OUTSIDERS.landlord.number;
const MOTHER = OUTSIDERS.mother.number;

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());

/**
 * The order matters: the sign-in has to happen in the bank as reset, at the time just set. The
 * fixed offset makes the given hour Iranian time, whatever the time zone of the machine.
 */
const signInAt = async (time: string) => {
  bank.steer.reset();
  bank.steer.clock.set(new Date(`${time}+03:30`));
  phone = await new Phone(bank, PEOPLE.sara).signIn();
};
beforeEach(() => signInAt('2040-01-07T10:00')); // a Saturday

const balanceOf = (number: string) =>
  bank.steer.books.ledger.accounts.find(({ accountNumber }) => accountNumber === number)?.balance ?? NaN;

const limits = async (source: string, destination: string) =>
  (await phone.send('GET', `/transfer/amounts?source=${source}&destination=${destination}`)).body;

/**
 * The code is requested for the type of the transfer, such as TRANSFER_PAYA for paya, and sent
 * along with the order. Only the body is returned, so the tests recognise a refusal by its code.
 */
const send = async (way: string, order: object) => {
  const actionOtp = await phone.askForCode(`TRANSFER_${way.toUpperCase()}` as CodeType);
  return (await phone.send('POST', `/transfer/${way}`, order, { actionOtp })).body;
};

// The last column lists the expected transfer systems in order. An empty list means that no system
// joins the pair, as from a deposit to an outside card, or from a deposit to itself.
it.each([
  [CARD, MOTHER, ['card']],
  [CARD, REZA, ['normal']],
  [BUSINESS, iban(REZA), ['normal']],
  [BUSINESS, LANDLORD, ['paya', 'satna', 'pol']],
  [BUSINESS, MOTHER, []],
  [BUSINESS, iban(BUSINESS), []],
])('offers from %s to %s: %j', async (source, destination, ways) => {
  const { limitations } = await limits(source, destination);
  // Each limitation is an object whose single key is the system's name, so collecting the keys
  // gives the systems on offer.
  expect((limitations as object[]).flatMap(Object.keys)).toEqual(ways);
});

it.each([
  ['satna', 200_000_000, 40_000],
  ['pol', 1_000_000, 5_000],
])('books %s with its fee, lowers the ceiling and keeps the contact', async (way, amount, fee) => {
  const stranger = iban('77001', '012');
  const before = balanceOf(HOUSE);
  await send(way, { fromAccount: HOUSE, toAccount: stranger, amount, reasonDescription: 1, saveContact: true });
  // For satna the balance falls by 200,040,000, the amount and its fee. The ceiling checked next
  // falls by the amount alone, to 1,800,000,000.
  expect(balanceOf(HOUSE)).toBe(before - amount - fee);
  expect((await limits(HOUSE, stranger)).max).toBe(2_000_000_000 - amount);
  // Contacts are stored without the leading IR, and the newest is the last.
  expect(contactsOf(bank.steer.customer(PEOPLE.sara.nationalCode)).at(-1)?.number).toBe(stranger.slice(2));
});

// Each order breaks one rule. For example, 1,000,000 may leave HOUSE in the test above but
// 1,500,000 is off its step, and normal isn't among the systems offered between BUSINESS and
// LANDLORD.
it.each([
  ['INSUFFICIENT_BALANCE', 'paya', { fromAccount: BUSINESS, amount: 126_000_000, reasonDescription: 1 }],
  ['REASON_REQUIRED', 'pol', { fromAccount: BUSINESS, amount: 10_000 }],
  ['AMOUNT_OFF_STEP', 'paya', { fromAccount: HOUSE, amount: 1_500_000 }],
  ['UNKNOWN_SOURCE', 'paya', { fromAccount: REZA, amount: 10_000 }],
  ['TRANSFER_NOT_POSSIBLE', 'normal', { fromAccount: BUSINESS, amount: 10_000 }],
])('refuses with %s and books nothing', async (code, way, order) => {
  const booked = bank.steer.books.ledger.moves.length;
  expect(await send(way, { toAccount: LANDLORD, ...order })).toMatchObject({ code });
  expect(bank.steer.books.ledger.moves).toHaveLength(booked);
});

it('sends nothing by SATNA on a Friday', async () => {
  // Signs in again because beforeEach has set a Saturday, on which the same amount goes through by
  // SATNA.
  await signInAt('2040-01-06T10:00');
  const order = { fromAccount: HOUSE, toAccount: LANDLORD, amount: 200_000_000, reasonDescription: 1 };
  expect(await send('satna', order)).toMatchObject({ code: 'SERVICE_CLOSED' });
});

it("takes a card's dynamic PIN once, and only for the transfer for which it was sent", async () => {
  const card = bank.steer.books.cards.find(({ pan }) => pan === CARD);
  const expDate = `${card?.expireYear}${card?.expireMonth}`;
  const order = { sourceCardNo: CARD, destCardNo: MOTHER, amount: 100_000, cvv2: '123', expDate };
  await phone.send('POST', '/transfer/card/otp', order);
  const pin = await bank.steer.code(PEOPLE.sara.phoneNumber);
  const statusOf = async (changes: object) =>
    (await phone.send('POST', '/transfer/card', { ...order, pin, ...changes })).status;
  // The first three tries each change one detail of the order and fail. The fourth is unchanged
  // and succeeds, which shows that the failures didn't use up the PIN. The fifth repeats it and
  // fails because the PIN is spent.
  const tries = [{ amount: 200_000 }, { destCardNo: OUTSIDERS.friend.number }, { cvv2: '124' }, {}, {}];
  const statuses = [];
  // The tries run one after another, since the expected statuses depend on their order.
  for (const changes of tries) statuses.push(await statusOf(changes));
  expect(statuses).toEqual([400, 400, 400, 200, 400]);
});

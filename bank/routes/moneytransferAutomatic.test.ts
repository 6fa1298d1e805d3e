/** @jest-environment node */
import { contactsOf } from '../books/contacts';
import { depositNumber } from '../books/numbers';
import { OUTSIDERS } from '../seed/month';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';
import { persianDate } from '../views/persian';

const SAVINGS = depositNumber(1234688);
const REZA = depositNumber(2200145);
/**
 * A date without a time is read as midnight UTC, which is 03:30 at the offset used in signInOn.
 */
const day = (date: string) => String(Date.parse(date));

let bank: Bank;
let phone: Phone;
let seeded: number;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());

/**
 * Moves the clock before signing in, so the sign-in falls on the new date. It also replaces the
 * shared phone, and the helpers below then act for the person given here.
 */
const signInOn = async (date: string, person = PEOPLE.sara) => {
  bank.steer.clock.set(new Date(`${date}T10:00+03:30`));
  phone = await new Phone(bank, person).signIn();
};
beforeEach(async () => {
  bank.steer.reset();
  // Counted after the reset and before a test acts, so booked() can leave out the moves that the
  // bank starts with.
  seeded = bank.steer.books.ledger.moves.length;
  await signInOn('2040-01-07'); // a Saturday
});

const withCode = async (path: string, body: object) =>
  phone.send('POST', path, body, { actionOtp: await phone.askForCode('INSTANT_TRANSFER') });

/**
 * Unchanged, the order runs on 8, 15 and 22 January: a period of 7 days whose last run falls on
 * the expiration date itself. A test passes just the fields that matter to it.
 */
const register = async (changed: object = {}) =>
  (
    await withCode('/automatic-transfer', {
      amount: 1_000_000,
      sourceAccountNumber: SAVINGS,
      destination: REZA,
      type: 'NORMAL',
      nextTransfer: day('2040-01-08'),
      expirationDate: day('2040-01-22'),
      periodicity: 'DAY',
      periodAmount: 7,
      ...changed,
    })
  ).body;

type Row = { id: number; status: string; transactionDate: number; receiptReference: string };
const rows = async () => {
  const { body } = await phone.send('GET', '/automatic-transfer/transactions');
  // Drops rows from before 2040, which don't come from the orders of these tests, and turns the
  // newest-first answer into the order of time.
  return (body.transactions as Row[]).filter(({ transactionDate }) => transactionDate > Date.UTC(2040, 0)).reverse();
};
/**
 * Shortens a row to month, day and status, such as "01-08 SUCCESS".
 */
const runs = async () =>
  (await rows()).map(({ status, transactionDate }) => `${new Date(transactionDate).toJSON().slice(5, 10)} ${status}`);
const booked = () => bank.steer.books.ledger.moves.slice(seeded);

it('books each run on its own day, the last day too, and notes those that the balance does not cover', async () => {
  const savings = bank.steer.books.ledger.accounts.find(({ accountNumber }) => accountNumber === SAVINGS);
  // Two halves leave at most one rial, so the third run can't be covered.
  const half = Math.floor((savings?.balance ?? 0) / 2);
  await register({ amount: half });
  await signInOn('2040-03-01');
  expect(await runs()).toEqual(['01-08 SUCCESS', '01-15 SUCCESS', '01-22 FAILED']);
  // The failed run adds no move to the ledger, yet its reference still opens a page with details.
  expect(booked().map(({ amount }) => amount)).toEqual([half, half]);
  const failed = await phone.send('GET', `/transactions/${(await rows())[2]?.receiptReference}`);
  expect(failed.body).toMatchObject({ status: 'FAILED', pureAmount: half });
});

it('counts Persian months, and comes back to the 30th after a short Esfand', async () => {
  // Ends the order before the run that would follow on 2/30, so exactly three are booked.
  const monthly = { periodicity: 'MONTH', periodAmount: 1, expirationDate: day('2041-05-01') };
  await register({ ...monthly, nextTransfer: day('2041-02-18') });
  await signInOn('2041-06-01');
  await rows();
  // The year is cut off. The day comes from the first date and not from the run before: counting
  // on from 12/29 would give 1/29 instead of 1/30.
  expect(booked().map(({ at }) => persianDate(at).slice(1).map(Number).join('/'))).toEqual(['11/30', '12/29', '1/30']);
});

it('waits with SATNA over Friday', async () => {
  // With 7 January a Saturday, the 13th is the Friday. The run waits until the 14th although the
  // order ends on the 13th, so the delay must not count as being past the last day.
  const friday = { nextTransfer: day('2040-01-13'), expirationDate: day('2040-01-13'), oneTime: true };
  const satna = { type: 'SATNA', destination: OUTSIDERS.landlord.number, amount: 150_000_000, reasonDescription: 3 };
  await register({ ...friday, ...satna });
  expect(await runs()).toEqual(['01-14 SCHEDULED']);
});

it('sends a transfer for one date once, and lets nobody else touch it', async () => {
  await register({ oneTime: true });
  // Read while Sara is signed in, because rows() asks with the current phone and Reza's list
  // wouldn't hold this order.
  const id = (await rows())[0]?.id;
  const sendNow = async () => (await withCode('/automatic-transfer/transfer', { id })).status;
  await signInOn('2040-01-07', PEOPLE.reza);
  expect(await sendNow()).toBe(400);
  await signInOn('2040-01-07');
  // The first call uses up the single run, so the second finds nothing waiting.
  expect([await sendNow(), await sendNow()].map((status) => status === 400)).toEqual([false, true]);
  await signInOn('2040-02-01');
  // The date first planned, the 8th, has passed by now. A second row would mean that sending early
  // didn't use up the planned run.
  expect(await runs()).toEqual(['01-07 SUCCESS']);
});

it.each(['/automatic-transfer', '/automatic-transfer/transfer'])(
  '%s is no way round code and signature',
  async (path) => {
    await register();
    const [id, before] = [(await rows())[0]?.id, await runs()];
    // The recorded body of the registration plus the id of its order suits both paths, so what is
    // missing is the code first and the signature second.
    const body = { ...bank.steer.requestsTo('POST /automatic-transfer')[0]?.body, id };
    expect((await phone.send('POST', path, body)).status).toBe(400);
    const unsigned = { actionOtp: await phone.askForCode('INSTANT_TRANSFER'), signature: '' };
    expect((await phone.send('POST', path, body, unsigned)).status).toBe(403);
    // Neither attempt may add, send or change an order.
    expect(await runs()).toEqual(before);
  },
);

it("keeps a contact's order until a sound one replaces it", async () => {
  await register();
  const contact = contactsOf(bank.steer.customer(PEOPLE.sara.nationalCode)).find(({ number }) => number === REZA);
  // The undefined destination is left out of the JSON, so the order has to find its number through
  // the contact.
  const anew = { contactId: contact?.id, destination: undefined, nextTransfer: day('2040-01-20') };
  // The amount is refused before the old order is cancelled, so that one stays scheduled.
  await register({ ...anew, amount: 1 });
  expect(await runs()).toEqual(['01-08 SCHEDULED']);
  await register(anew);
  // The old run on the 8th is gone. From the 20th, a step of 7 days passes the expiration date of
  // the 22nd, which leaves one run.
  expect(await runs()).toEqual(['01-20 SCHEDULED']);
  expect(contact?.automaticTransfer).toEqual({ id: (await rows())[0]?.id });
  await signInOn('2040-01-21');
  await rows();
  // Once that last run is over, the contact no longer points to an order, so a new one can be
  // linked.
  expect(contact?.automaticTransfer).toBeNull();
});

// Each case changes one or two fields of a valid order. The first is refused on the current day
// because its time, 03:30, is already past at 10:00. The second ends one day before it starts.
it.each([
  [{ nextTransfer: day('2040-01-07') }, 'INVALID_DATES'],
  [{ expirationDate: day('2040-01-07') }, 'INVALID_DATES'],
  [{ periodAmount: 0 }, 'INVALID_PERIOD'],
  [{ amount: 9_999 }, 'AMOUNT_OUT_OF_RANGE'],
  [{ type: 'PAYA' }, 'TRANSFER_NOT_POSSIBLE'],
  [{ type: 'POL', destination: OUTSIDERS.landlord.number }, 'REASON_REQUIRED'],
])('refuses %j with %s', async (changed, code) => {
  expect(await register(changed)).toMatchObject({ code });
  expect(await runs()).toEqual([]);
});

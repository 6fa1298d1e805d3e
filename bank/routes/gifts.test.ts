/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let shirin: Phone;
let babak: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// One server runs for all tests, so the reset keeps the gifts and balances of one test out of the
// next.
beforeEach(async () => {
  bank.steer.reset();
  shirin = await new Phone(bank, PEOPLE.shirin).signIn();
  babak = await new Phone(bank, PEOPLE.babak).signIn();
}, 30_000);

const depositOf = (name: 'shirin' | 'babak') =>
  bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE[name].nationalCode))[0]!;
const balances = () => [depositOf('shirin').balance, depositOf('babak').balance] as const;

/**
 * The changes are spread last, so a test names just the field it wants to break.
 */
const send = (changes = {}) =>
  shirin.send('POST', '/present/send', {
    accountNumber: depositOf('shirin').accountNumber,
    amount: '2000000',
    phoneNumber: PEOPLE.babak.phoneNumber,
    presentText: 'تولدت مبارک!',
    presentTextId: 1,
    ...changes,
  });
const newestCode = () => bank.steer.books.gifts.at(-1)!.code;
/**
 * The code goes out in lower case, so each activation that succeeds also shows that case doesn't
 * matter.
 */
const activate = (accountNumber = depositOf('babak').accountNumber) =>
  babak.send('POST', '/present/activate', { accountNumber, presentActivationCode: newestCode().toLowerCase() });

test('refuses a gift that breaks a rule, and books nothing', async () => {
  const before = balances();
  // The first three amounts mark the limits. One below 1,000,000 and one above 50,000,000 are out
  // of range, while 50,000,000 itself passes that check and fails only for lack of money.
  for (const [changes, code] of [
    [{ amount: 999_999 }, 'AMOUNT_OUT_OF_RANGE'],
    [{ amount: 50_000_001 }, 'AMOUNT_OUT_OF_RANGE'],
    [{ amount: 50_000_000 }, 'INSUFFICIENT_BALANCE'],
    [{ phoneNumber: PEOPLE.shirin.phoneNumber }, 'PRESENT_TO_SELF'],
    [{ presentTextId: 99 }, 'TEMPLATE_NOT_FOUND'],
  ] as const) {
    expect((await send(changes)).body).toMatchObject({ code });
  }
  expect(balances()).toEqual(before);
});

test("a gift is opened once, into its opener's own deposit", async () => {
  const [hers, his] = balances();
  await send();
  const { body: seen } = await babak.send('POST', `/present/verifyCode/${newestCode()}`);
  expect(seen).not.toHaveProperty('senderAccountNumber');
  // Babak names Shirin's deposit here. The refusal must leave the gift waiting, or the activation
  // below could not succeed.
  expect((await activate(depositOf('shirin').accountNumber)).status).toBeGreaterThanOrEqual(400);
  expect(balances()).toEqual([hers - 2_000_000, his]);

  await activate();
  expect((await activate()).body).toMatchObject({ code: 'PRESENT_ACTIVATED' });
  expect(balances()).toEqual([hers - 2_000_000, his + 2_000_000]);
});

test('a gift that nobody opens in a week comes back once', async () => {
  const [hers, his] = balances();
  // No gift is sent in this test, so the newest one is from the seed. Its amount has already left
  // the balance read above.
  const { amount } = bank.steer.books.gifts.at(-1)!;
  bank.steer.clock.advance({ days: 7 });
  await babak.signIn();
  expect((await activate()).body).toMatchObject({ code: 'PRESENT_EXPIRED' });

  await shirin.signIn();
  const newest = () => shirin.send('GET', '/present?presentType=SENT_PRESENT&size=1&page=0');
  await newest();
  // The list is fetched twice to show that the money comes back once: a second return would add
  // the amount again. With size=1 one gift is listed, but total still counts all three.
  expect((await newest()).body).toMatchObject({ total: 3, presents: [{ status: 'EXPIRED' }] });
  expect(balances()).toEqual([hers + amount, his]);
}, 30_000);

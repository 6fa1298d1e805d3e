/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { call, Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  // The tests share one bank, so its state is reset first and the phone then signs in for a new
  // session.
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

/**
 * Looked up on each call, so a balance read after a request is the current one.
 */
const deposit = () => bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode))[0]!;

test('a code buys one credit report, which is kept with its file', async () => {
  const before = deposit().balance;
  expect((await phone.send('GET', '/iranian-inquiry/cache/inquiry')).body).toEqual({});
  await phone.send('POST', '/iranian-inquiry/sendOtp');
  // The same order, with the same code, is sent twice below.
  const order = { otp: await bank.steer.code(PEOPLE.sara.phoneNumber), accountNumber: deposit().accountNumber };

  const { body: report } = await phone.send('POST', '/iranian-inquiry/inquiry', order);
  expect((await phone.send('POST', '/iranian-inquiry/inquiry', order)).body).toMatchObject({ code: 'INVALID_OTP' });
  // One fee of 100,000 for two attempts: the refused second use of the code books nothing.
  expect(deposit().balance).toBe(before - 100_000);
  expect((await phone.send('GET', '/iranian-inquiry/cache/inquiry')).body).toEqual(report);

  const { link } = report as { link: string };
  expect((await call(link, 'GET', undefined, {})).text).toMatch(/^%PDF/);
  // Eight days takes the clock past the seven for which a report is kept, so its link stops
  // working.
  bank.steer.clock.advance({ days: 8 });
  expect((await call(link, 'GET', undefined, {})).status).toBe(404);
}, 30_000);

test('an SMS package needs consent, and begins when the running one ends', async () => {
  const before = deposit().balance;
  const order = { phoneNumber: '09121112233', packageId: 2, source: deposit().accountNumber };
  const buy = async () => (await phone.send('POST', '/tesmo/purchase', order)).body;
  // The first four characters of the expiry date are its year.
  const lastYear = (answer: unknown) =>
    Number((answer as { lastRequest: { expireDate: string } }).lastRequest.expireDate.slice(0, 4));

  expect(await buy()).toMatchObject({ code: 'TESMO_NOT_APPROVED' });
  await phone.send('POST', '/tesmo/approve');
  const first = lastYear(await buy());
  // The second package starts at the end of the first, so it expires one year later although both
  // are bought at the same moment.
  expect(lastYear(await buy())).toBe(first + 1);
  // The 700,000 covers the two purchases. The attempt without consent cost nothing.
  expect(deposit().balance).toBe(before - 700_000);
});

/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

const { nationalCode, phoneNumber } = PEOPLE.sara;
const INQUIRY = '/refund/drivingOffenses/inquiry';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  // Besides restoring the books, the reset keeps an inquiry cached by one test from sparing the
  // next its fee.
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

const deposit = () => bank.steer.books.ledger.accountsOf(bank.steer.customer(nationalCode))[0]!;
/**
 * A car that passes the form checks: digits three and four of its plate are 02, within the
 * accepted 01 to 35.
 */
const car = () => ({ plateNumber: '120234567', nationalCode, phoneNumber, depositId: deposit().id });

test('an inquiry costs its fee once while it is cached', async () => {
  const before = deposit().balance;
  expect((await phone.send('POST', '/refund/drivingOffenses/cache/inquiry', car())).body).toEqual({});
  const { body } = await phone.send('POST', INQUIRY, car());
  expect(body).toMatchObject({ totalAmount: 3_600_000 });
  expect((await phone.send('POST', INQUIRY, car())).body).toEqual(body);
  // Two inquiries cost one fee of 52,000, because the second is answered from the cache.
  expect(deposit().balance).toBe(before - 52_000);
});

// Each case spoils one field: a plate with 36 in the middle, a national code and a phone number
// that are too short, and a deposit id that isn't among the customer's.
test.each([{ plateNumber: '123634567' }, { nationalCode: '1' }, { phoneNumber: '0912' }, { depositId: 9999 }])(
  'an inquiry with %o is refused and costs nothing',
  async (wrong) => {
    const before = deposit().balance;
    expect((await phone.send('POST', INQUIRY, { ...car(), ...wrong })).status).toBeGreaterThanOrEqual(400);
    expect(deposit().balance).toBe(before);
  },
);

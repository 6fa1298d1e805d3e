/** @jest-environment node */
import { applicationOf, PARTS, REVIEW_SECONDS } from '../books/applications';
import { PRODUCTS, SARAS_SIGNATURE } from '../seed/depositaccountsOpening';
import { PASSWORD, PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

const { yasaman, sara } = PEOPLE;
const IDENTITY = { identityNumber: '1234', birthDate: '1380/1/5' };
const FORM = {
  serialNumber: '1K23456789',
  postalCode: '1234567890',
  issueDate: '1380/1/20',
  province: 'گیلان',
  birthLocation: 'رشت',
  occupation: '101',
};

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// All tests share one server, so each begins with a reset and a new sign-in.
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, yasaman).signIn();
});

const post = (path: string, body?: object) => phone.send('POST', `/customers/v2/define/${path}`, body);
const inquiry = async () => (await phone.send('GET', '/customers/v2/define/inquiry')).body;
/**
 * Fills in every part directly, without uploads, so that a test can begin at the form or the
 * confirmation. The value '1' only has to be truthy here.
 */
const complete = () => {
  const application = applicationOf(bank.steer.customer(yasaman.nationalCode));
  application.stage = 'OPEN';
  for (const part of PARTS) application.parts[part] = '1';
  return application;
};

test('an application starts only for a newcomer with the right birth date, and its parts come in order', async () => {
  const customer = await new Phone(bank, sara).signIn();
  // The same details are sent by two people. For Yasaman they must fail because of the date: hers
  // is 1380/1/5, which is accepted below although the zeros are left out.
  const hers = { ...IDENTITY, birthDate: '1370/04/23' };
  expect((await customer.send('POST', '/customers/v2/define/identity/start', hers)).status).toBe(400);
  expect((await post('identity/start', hers)).status).toBe(400);
  expect((await post('identity/start', IDENTITY)).body.status).toBe('WAITING_FOR_CARD_FRONT_IMAGE');
  expect((await post('upload/signatureImage', { fileBase64: SARAS_SIGNATURE })).status).toBe(400);
  expect((await post('confirm')).status).toBe(400);
  expect((await phone.send('POST', '/account-opening/approve', { id: PRODUCTS.shortTerm.id })).status).toBe(400);
});

// Each row changes one field of a valid form. Tehran isn't a city of the chosen province, and an
// issue date equal to the birth date is too early, because it has to be later. The form can be
// sent although `complete` has filled in its part, since only the parts before it are checked.
test.each([
  [{}, 200],
  [{ birthLocation: 'تهران' }, 400],
  [{ issueDate: '1380/01/05' }, 400],
  [{ serialNumber: '123' }, 400],
  [{ depositGroup: '9' }, 400],
])('the form with %j is answered with %i', async (changes, status) => {
  complete();
  expect((await post('identity/finish', { ...FORM, ...changes })).status).toBe(status);
});

test('the expert takes his time, and a rejected part has to be replaced', async () => {
  // The objection is planted before the confirmation, but the customer must not see it until the
  // review time has passed.
  complete().objections = [{ step: 'WAITING_FOR_SIGNATURE_IMAGE', reason: 'امضا خوانا نیست.' }];
  await post('confirm');
  expect(await inquiry()).toMatchObject([{ status: 'WAITING_FOR_ADMIN_CHECK' }]);
  bank.steer.clock.advance({ seconds: REVIEW_SECONDS });
  expect(await inquiry()).toMatchObject([{ status: 'REJECTED' }]);

  // Starting again keeps the parts already received, so the status goes straight to the
  // confirmation. That is still refused until the rejected signature has been replaced.
  expect((await post('identity/start', IDENTITY)).body.status).toBe('WAITING_FOR_USER_CONFIRM');
  expect((await post('confirm')).status).toBe(400);
  await post('upload/signatureImage', { fileBase64: SARAS_SIGNATURE });
  await post('confirm');
  bank.steer.clock.advance({ seconds: REVIEW_SECONDS });
  // No inquiry comes between the review and this login, so the login answer itself has to show the
  // new permission and account.
  const { body } = await phone.send('POST', '/auth/login', { password: PASSWORD });
  expect(body.permissions).toContain('open_first_deposit');
  expect(body.openAccountSubTypes).toEqual([PRODUCTS.interestFree.subAccountType]);
});

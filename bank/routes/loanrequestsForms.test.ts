/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
let id: unknown;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());

/**
 * Parameters are the field ids: 10201 is the first field of step 102. The others are spread last
 * and can therefore replace the current request's id.
 */
const save = (step: number, values: Record<number, unknown>, others = {}, headers = {}) =>
  phone.send(
    'POST',
    `/bpms/services/1/step/${step}`,
    {
      serviceRequestId: id,
      values: Object.entries(values).map(([parameter, value]) => ({ parameter, value })),
      ...others,
    },
    headers,
  );

beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
  // The id -1 asks for a new request. Its first step is saved here, so each test starts with step
  // 101 done.
  id = (await save(101, { 10101: 'HOME' }, { serviceRequestId: -1 })).body.serviceRequestId;
});

// The calls are wrapped in functions because the table is built before beforeEach sets id and
// phone. The two amounts share an error code but test different rules: 500,000,000 is within the
// limit but rules out a term of 12, and 500,000,001 is too much even with 24.
it.each([
  ['a step that is saved already', () => save(101, { 10101: 'HOME' }), 'INVALID_SERVICE_STEP'],
  [
    'a product that is closed',
    () => save(101, { 10101: 'HOME' }, { serviceRequestId: -1, ProductType: 13 }),
    'PRODUCT_NOT_AVAILABLE',
  ],
  ['a term that the amount rules out', () => save(102, { 10201: 500_000_000, 10202: 12 }), 'INVALID_PARAMETER_VALUE'],
  ['an amount above the limit', () => save(102, { 10201: 500_000_001, 10202: 24 }), 'INVALID_PARAMETER_VALUE'],
  ['somebody else’s request', () => phone.send('GET', '/bpms/services/1/request/1024'), 'SERVICE_REQUEST_NOT_FOUND'],
  [
    'a leap to a later step',
    () => phone.send('POST', `/bpms/service-request/${String(id)}/step/108`, {}),
    'STEP_NOT_EDITABLE',
  ],
  ['a contract without its code', () => save(108, { 10801: 1 }, { serviceRequestId: 961 }), 'INVALID_OTP'],
  [
    'a contract without its signature',
    () => save(108, { 10801: 1 }, { serviceRequestId: 961 }, { isBiometricSupported: 'true', signature: '' }),
    'STEP_NOT_SIGNED',
  ],
])('refuses %s', async (_, send, code) => {
  expect((await send()).body.code).toBe(code);
});

it('takes a photo that has no name', async () => {
  // Written by hand to get an empty file name. The multipart format needs \r\n line ends, a blank
  // line before the content and two more dashes on the last boundary.
  const body =
    '--b\r\nContent-Disposition: form-data; name="file"; filename=""\r\nContent-Type: image/jpeg\r\n\r\nphoto\r\n--b--\r\n';
  const { text } = await phone.request('POST', '/files/upload', body, {
    'Content-Type': 'multipart/form-data; boundary=b',
  });
  // The type must come from the part's own header, as there is no file name to take it from.
  expect(JSON.parse(text)).toEqual({ id: expect.any(Number), mimeType: 'image/jpeg' });
});

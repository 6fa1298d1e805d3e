/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// One bank serves all tests and goes back to its starting state before each.
beforeEach(() => bank.steer.reset());

/**
 * Each stands for another start: Sara has a password, Reza has yet to set one, and Nasrin still
 * owes the identity check.
 */
const { sara, reza, nasrin } = PEOPLE;

describe('signing in', () => {
  it('leads from the SMS code over the password to the accounts', async () => {
    const phone = new Phone(bank, sara);
    // Without a token the answer is 401. After the SMS code it becomes 403, because the phone is
    // known but the password is still missing.
    expect(await phone.send('GET', '/preference')).toMatchObject({ status: 401 });
    expect(await phone.confirmNumber()).toMatchObject({
      status: 200,
      body: { hasPassword: true, authenticationRequired: false },
    });
    expect(await phone.send('GET', '/preference')).toMatchObject({
      status: 403,
      body: { code: 'PASSWORD_REQUIRED', status: 403 },
    });
    expect(await phone.send('POST', '/auth/login', { password: 'something 1' })).toMatchObject({
      status: 400,
      body: { code: 'INCORRECT_PASSWORD' },
    });
    expect(await phone.send('POST', '/auth/login', { password: 'tavoro1234' })).toMatchObject({
      status: 200,
      body: { firstName: sara.firstName },
    });
    expect(await phone.send('GET', '/preference')).toMatchObject({ status: 200 });
  });

  it('sets the first password, but no weak one', async () => {
    const phone = new Phone(bank, reza);
    await phone.confirmNumber();
    // A refused weak password must not be stored, or the next attempt would be compared with it.
    expect(await phone.send('POST', '/auth/login', { password: 'abc' })).toMatchObject({
      status: 400,
      body: { code: 'WEAK_PASSWORD' },
    });
    expect(await phone.send('POST', '/auth/login', { password: 'pomegranate7' })).toMatchObject({ status: 200 });
    // Once a password is set, the same request checks it instead of setting another.
    expect(await phone.send('POST', '/auth/login', { password: 'tavoro1234' })).toMatchObject({
      status: 400,
      body: { code: 'INCORRECT_PASSWORD' },
    });
  });

  it('takes somebody new with a mobile number, and nobody with a number that is not his', async () => {
    const newcomer = { nationalCode: '0045678904', phoneNumber: '09350001122' };
    const phone = new Phone(bank, newcomer);
    // A national code the bank doesn't know is not enough by itself. Together with a mobile number
    // it is accepted below.
    expect(await phone.send('POST', '/auth/sendOtp', { nationalCode: newcomer.nationalCode })).toMatchObject({
      status: 404,
      body: { code: 'USER_WITH_THIS_NATIONAL_CODE_NOT_FOUND' },
    });
    expect(await phone.send('POST', '/auth/sendOtp', newcomer)).toMatchObject({ status: 200 });
    expect(await phone.confirmNumber()).toMatchObject({ status: 200, body: { hasPassword: false } });
    // Sara is already known with another number, so her national code can't be joined to the
    // newcomer's phone.
    expect(await phone.send('POST', '/auth/sendOtp', { ...sara, phoneNumber: newcomer.phoneNumber })).toMatchObject({
      status: 400,
    });
  });

  it('keeps out whoever still owes the identity check', async () => {
    const phone = new Phone(bank, nasrin);
    expect(await phone.confirmNumber()).toMatchObject({ body: { authenticationRequired: true } });
    const login = () => phone.send('POST', '/auth/login', { password: 'tavoro1234' });
    // The password alone doesn't help: the same login succeeds only after the branch has accepted
    // the request.
    expect(await login()).toMatchObject({ status: 403, body: { code: 'DEVICE_NEED_AUTHENTICATION_TO_BE_ENABLED' } });

    await phone.send('POST', '/auth/requests/personal');
    bank.steer.branchDecides(nasrin.nationalCode, 'ACCEPTED');
    // The phone asks for the decision before it tries to log in again.
    await phone.send('GET', '/auth/requests/personal');
    expect(await login()).toMatchObject({ status: 200 });
  });
});

it('judges a video as ordered, and lets a pending customer in when the time has come', async () => {
  const phone = new Phone(bank, nasrin);
  await phone.confirmNumber();
  // Orders the result of the next comparison. The refused birth date below must not use it up, as
  // the second attempt still gets PENDING.
  bank.steer.nextComparison(nasrin.nationalCode, 'PENDING');
  expect(await phone.sendForm('/auth/recognition/compare', { birthDate: '1300/01/01' }, 'video')).toMatchObject({
    status: 400,
  });
  // The 31st of the second month is a real date in the Persian calendar, whose first six months
  // have 31 days. A check by Gregorian rules would refuse it.
  expect(await phone.sendForm('/auth/recognition/compare', { birthDate: '1358/02/31' }, 'video')).toMatchObject({
    body: { accepted: false, status: 'PENDING', approximateMinutesToUpdateStatus: 30 },
  });
  expect(await phone.send('POST', '/auth/login', { password: 'tavoro1234' })).toMatchObject({ status: 403 });
  // One minute more than the 30 that the answer announced.
  bank.steer.clock.advance({ minutes: 31 });
  // Confirms the number again after the wait, before the login is tried.
  await phone.confirmNumber();
  expect(await phone.send('POST', '/auth/login', { password: 'tavoro1234' })).toMatchObject({ status: 200 });
});

describe('tokens', () => {
  it('expire, and a refresh token renews them once', async () => {
    const phone = await new Phone(bank, sara).signIn();
    // After twenty minutes the access token no longer works, while the refresh token still does.
    bank.steer.clock.advance({ minutes: 20 });
    expect(await phone.send('GET', '/preference')).toMatchObject({ status: 401 });

    // Reads the token at each call. As phone.tokens is replaced only further down, both calls send
    // the same refresh token, and the second is refused.
    const refresh = () =>
      phone.send('POST', '/auth/token', { grantType: 'refresh_token', refreshToken: phone.tokens?.refreshToken });
    const renewed = await refresh();
    expect(await refresh()).toMatchObject({ status: 400 });
    phone.tokens = renewed.body as typeof phone.tokens;
    expect(await phone.send('GET', '/preference')).toMatchObject({ status: 200 });
  });
});

describe('a listed request', () => {
  const login = { password: 'tavoro1234' };

  // Runs once with each kind of key, as a device may register either.
  it.each(['rsa', 'ec'] as const)('is carried out with the signature of the registered device (%s)', async (kind) => {
    const phone = new Phone(bank, sara, kind);
    await phone.confirmNumber();
    // A genuine signature of the right device, but made for another request. It shows that a
    // signature counts only for the request it was made for.
    const forged = { signature: phone.sign('POST-/api/auth/logout') };
    expect(await phone.send('POST', '/auth/login', login, forged)).toMatchObject({
      status: 403,
      body: { code: 'DEVICE_NOT_ENABLED_OR_INVALID_SIGNATURE' },
    });
    expect(await phone.send('POST', '/auth/login', login)).toMatchObject({ status: 200 });
  });

  it('is refused for a device that was never registered or has been removed', async () => {
    const phone = new Phone(bank, sara);
    // Confirms the number without registering a key, so there is nothing to compare a signature
    // with.
    await phone.confirmNumber({ register: false });
    const unknown = { status: 403, body: { code: 'NO_DEVICE_HAS_BEEN_REGISTERED' } };
    expect(await phone.send('POST', '/auth/login', login)).toMatchObject(unknown);

    await phone.register();
    const { body } = await phone.send('POST', '/auth/login', login);
    await phone.send('DELETE', `/devices/terminate/${(body.currentDevice as { id: number }).id}`);
    // The token was issued before the device was removed. Even a plain read is refused afterwards.
    expect(await phone.send('GET', '/preference')).toMatchObject(unknown);
  });

  it('accepts a key as bare Base64 in both forms that phones write', async () => {
    const phone = new Phone(bank, sara);
    await phone.confirmNumber({ register: false });
    // Both are binary forms of the same public key. PKCS#1 exists only for RSA, so the phone must
    // have its default RSA key here.
    for (const type of ['spki', 'pkcs1'] as const) {
      // Registering again replaces nothing the login needs: it must succeed after each of the two
      // forms.
      await phone.register(phone.keys.publicKey.export({ format: 'der', type }).toString('base64'));
      expect(await phone.send('POST', '/auth/login', login)).toMatchObject({ status: 200 });
    }
    expect(await phone.register('nonsense')).toMatchObject({ status: 400 });
  });
});

describe('an order that needs a code', () => {
  const path = '/preference/BIOMETRIC_AUTH_ON_TRX';
  const order = { value: 'true', forceIgnoreOtp: false };

  it('is carried out once with the code from the SMS', async () => {
    const phone = await new Phone(bank, sara).signIn();
    // The same order without a code is refused, which shows that this preference needs one.
    expect(await phone.send('PUT', path, order)).toMatchObject({ status: 400, body: { code: 'INVALID_OTP' } });
    const actionOtp = await phone.askForCode('UPDATE_PREFERENCE', order);
    expect(await phone.send('PUT', path, order, { actionOtp })).toEqual({ status: 200, body: { value: 'true' } });
    // The code is spent by the order that succeeded, so repeating it fails.
    expect(await phone.send('PUT', path, order, { actionOtp })).toMatchObject({ status: 400 });
  });

  it('keeps its code when the order itself was refused', async () => {
    const phone = await new Phone(bank, sara).signIn();
    const actionOtp = await phone.askForCode('UPDATE_PREFERENCE', order);
    // The body has no value, so the order is refused although its code is right.
    expect(await phone.send('PUT', path, {}, { actionOtp })).toMatchObject({ body: { code: 'INVALID_FIELD' } });
    // Asking again with the code at hand says that no new one is needed, so the refusal has not
    // spent it.
    expect(await phone.send('POST', '/sms/otp/UPDATE_PREFERENCE', order, { actionOtp })).toMatchObject({
      body: { otpIsRequired: false },
    });
    expect(await phone.send('PUT', path, order, { actionOtp })).toMatchObject({ status: 200 });
  });

  it('goes without one only where biometrics are switched off in an emergency', async () => {
    const phone = await new Phone(bank, sara).signIn();
    // Skipping the code is refused when biometrics would be switched on, and accepted only for
    // switching them off.
    expect(await phone.send('PUT', path, { value: 'true', forceIgnoreOtp: true })).toMatchObject({ status: 400 });
    expect(await phone.send('PUT', path, { value: 'false', forceIgnoreOtp: true })).toMatchObject({ status: 200 });
  });
});

import { CONFIG_STORAGE_KEY } from '../constants/storageKeys';
import { endSession } from '../endSession';
import { eventEmitter, Events } from '../events';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { session } from '../session';
import { getAppPin, getNeededSignUrls, getOtpUrls } from '../statestore/app/actions';
import { store } from '../statestore/store';
import { deleteDeviceKeys } from '../storage/deviceKeys';
import { removeValue, storeData } from '../storage/records';
import { mergeSignIn, readSignIn } from '../storage/signIn';
import { toasts, type Toast } from '../toast';
import { changes, changing } from './changes';
import { mayHaveBeenDone } from './errors';
import { HttpService, requestPayment } from './HttpService';
import { HttpError, send, type HttpRequest, type HttpResponse } from './transport';
import { UserApi } from './UserApi';

jest.mock('@/platform/appstate', () => ({ appState: { current: () => 'active', listen: () => () => undefined } }));
jest.mock('@/platform/device', () => ({ device: { applicationName: 'App', id: async () => 'device-1' } }));
jest.mock('@/platform/random', () => ({ randomBytes: (count: number) => new Uint8Array(count) }));
jest.mock('@/platform/storage', () => jest.requireActual<object>('@/platform/storage/testStorage'));
jest.mock('../storage/deviceKeys', () => ({
  signWithoutBiometric: async (code: string, message: string) => `${code} signs ${message}`,
  signWithBiometric: async () => undefined,
  hasSetSensitiveInfo: async () => true,
  deleteDeviceKeys: jest.fn(async () => undefined),
}));
jest.mock('./transport', () => ({ ...jest.requireActual<object>('./transport'), send: jest.fn() }));

/** The mocked bank accepts every access token except "old". */
const answers = jest.mocked(send);
const sent = () => answers.mock.calls.map(([request]) => request);
const sentTo = (end: string) => sent().filter(({ url }) => url.endsWith(end));
const ok = (data: unknown = {}): HttpResponse => ({ status: 200, headers: {}, data });
const refusal = (status: number, data: unknown = {}) => new HttpError('refused', { status, headers: {}, data });

const bank = (rules: Record<string, (request: HttpRequest) => unknown> = {}) =>
  answers.mockImplementation((async (request: HttpRequest) => {
    const rule = Object.entries(rules).find(([path]) => request.url.endsWith(path));
    if (rule) return ok(await rule[1](request));
    if (request.headers.authorization === 'Bearer old') throw refusal(401);
    return ok();
  }) as typeof send);

let shown: Toast[] = [];
toasts.addHost({ show: (toast) => shown.push(toast), hide: () => undefined });

beforeEach(async () => {
  shown = [];
  answers.mockReset();
  jest.mocked(deleteDeviceKeys).mockClear();
  bank();
  store.dispatch(getAppPin({}));
  store.dispatch(getOtpUrls({ android: {}, ios: {} }));
  store.dispatch(getNeededSignUrls([], [], []));
  await storeData(CONFIG_STORAGE_KEY, {
    isEncrypted: true,
    accessToken: 'good',
    refreshToken: 'r1',
    nationalCode: '0012345679',
  });
  session.open();
});

const expireToken = () =>
  storeData(CONFIG_STORAGE_KEY, {
    isEncrypted: true,
    accessToken: 'old',
    refreshToken: 'r1',
    nationalCode: '0012345679',
  });

describe('an expired token', () => {
  const renew = () => ({ accessToken: 'new', refreshToken: 'r2', fileToken: 'f2' });

  it('is renewed once for ten calls at the same time, and every call is answered', async () => {
    await expireToken();
    bank({ '/auth/token': renew });
    await Promise.all(Array.from({ length: 10 }, (_, index) => HttpService.get(`/widgets/data/${index}`)));
    expect(sentTo('/auth/token')).toHaveLength(1);
    expect(await readSignIn()).toMatchObject({ accessToken: 'new', refreshToken: 'r2' });
  });

  it('can be renewed again after a repeated payment was refused for another reason', async () => {
    await expireToken();
    const poor = ({ headers }: HttpRequest) => {
      throw refusal(headers.authorization === 'Bearer old' ? 401 : 400, { title: 'موجودی کافی نیست' });
    };
    bank({ '/auth/token': renew, '/transfer/card': poor });
    await expect(HttpService.post('/transfer/card', { amount: 1 })).rejects.toThrow();
    await expireToken();
    await expect(HttpService.get('/cards')).resolves.toMatchObject({ status: 200 });
  });

  it('takes nothing but the tokens from the renewal', async () => {
    await expireToken();
    await mergeSignIn({ hasPassword: true, authenticationRequired: false, fileToken: 'f1' });
    bank({ '/auth/token': () => ({ accessToken: 'new', hasPassword: false, authenticationRequired: null }) });
    await HttpService.get('/cards');
    expect(await readSignIn()).toMatchObject({
      accessToken: 'new',
      refreshToken: 'r1',
      fileToken: 'f1',
      hasPassword: true,
      authenticationRequired: false,
    });
  });

  it.each([
    ['the renewal holds no token', {}],
    ['the new token is refused too', { accessToken: 'old' }],
  ])('is told of, once, when %s', async (_, answer) => {
    await expireToken();
    bank({ '/auth/token': () => answer });
    await expect(HttpService.get('/cards')).rejects.toThrow();
    expect(shown).toHaveLength(1);
    expect(session.isOpen()).toBe(true);
  });

  it.each([
    ['a page answers in place of the bank', refusal(200, '<html>')],
    ['there is no connection', new HttpError('no answer')],
    ['the bank is busy', refusal(503)],
    ['something on the way refuses, such as a VPN', refusal(403, '<html>')],
  ])('keeps the customer signed in when %s', async (_, error) => {
    await expireToken();
    bank({
      '/auth/token': () => {
        throw error;
      },
    });
    await expect(HttpService.get('/cards')).rejects.toThrow();
    expect(await readSignIn()).toMatchObject({ refreshToken: 'r1' });
    expect(session.isOpen()).toBe(true);
  });

  it.each([
    ['lost', () => Promise.reject(new HttpError('no answer'))],
    ['answered by a stranger', () => ({ connected: true })],
  ])('is told of over the lock, when its renewal is %s', async (_, answer) => {
    await expireToken();
    bank({
      '/auth/token': () => {
        session.lock();
        return answer();
      },
    });
    await expect(HttpService.post('/auth/login', {}, { isOfLock: true })).rejects.toThrow();
    expect(shown).toHaveLength(1);
  });

  it('signs the customer out when the bank refuses to renew it', async () => {
    await expireToken();
    bank({
      '/auth/token': () => {
        throw refusal(400);
      },
    });
    await expect(HttpService.get('/cards')).rejects.toThrow();
    expect(await readSignIn()).toEqual({
      isEncrypted: true,
      authenticationRequired: true,
      fastAuthenticationRequired: true,
    });
    expect(session.isOpen()).toBe(false);
    expect(shown.map(({ text1 }) => text1)).toEqual(['دسترسی غیرمجاز!']);
  });

  it('was renewed by another tab, which the bank answered first', async () => {
    await expireToken();
    bank({
      '/auth/token': async () => {
        await mergeSignIn({ accessToken: 'new', refreshToken: 'r2' });
        throw refusal(400);
      },
    });
    await expect(HttpService.get('/cards')).resolves.toMatchObject({ status: 200 });
    expect([session.isOpen(), shown]).toEqual([true, []]);
  });
});

describe('a request of a customer who has left meanwhile', () => {
  const nextCustomer = () =>
    storeData(CONFIG_STORAGE_KEY, {
      isEncrypted: true,
      accessToken: 'hers',
      refreshToken: 'h1',
      nationalCode: '0020000014',
    });

  it('is not sent again in the name of the next one', async () => {
    await expireToken();
    const bearers: unknown[] = [];
    bank({
      '/transfer/card': async ({ headers }) => {
        bearers.push(headers.authorization);
        endSession(ROUTE_NAMES.splash);
        await nextCustomer();
        throw refusal(401);
      },
    });
    await expect(HttpService.post('/transfer/card', { amount: 1 })).rejects.toThrow();
    expect(bearers).toEqual(['Bearer old']);
  });

  it('is not sent with the token of somebody who has signed in on another tab', async () => {
    session.open('0012345679');
    await nextCustomer();
    await expect(HttpService.get('/deposits')).rejects.toThrow('no longer');
    expect(sent()).toEqual([]);
    expect(session.isOpen()).toBe(false);
  });

  it('brings the next one no answer', async () => {
    bank({ '/deposits': () => endSession(ROUTE_NAMES.splash) });
    await expect(HttpService.get('/deposits')).rejects.toThrow('left');
  });

  it('neither signs the next one out nor tells them of its refusal', async () => {
    bank({
      '/deposits': async () => {
        endSession(ROUTE_NAMES.splash);
        await nextCustomer();
        session.open();
        throw refusal(403, { status: 403, code: 'DEVICE_NOT_ENABLED_OR_INVALID_SIGNATURE', title: 'دستگاه ناشناس' });
      },
    });
    await expect(HttpService.get('/deposits')).rejects.toThrow('left');
    await new Promise<void>((resolve) => setTimeout(() => resolve(), 20));
    expect(shown).toEqual([]);
    expect(deleteDeviceKeys).not.toHaveBeenCalled();
    expect([session.isOpen(), (await readSignIn())?.accessToken]).toEqual([true, 'hers']);
  });

  it('is not sent when it was still waiting for a code', async () => {
    store.dispatch(getOtpUrls({ android: { '/api/transfer/card': 'CARD' }, ios: { '/api/transfer/card': 'CARD' } }));
    bank({ '/sms/otp/CARD': () => ({ otpIsRequired: true }) });
    const payment = HttpService.post('/transfer/card', { amount: 1 });
    await new Promise<void>((resolve) => setTimeout(() => resolve(), 20));
    endSession(ROUTE_NAMES.splash);
    await nextCustomer();
    eventEmitter.emit('otpSubmitted', '12345');
    await expect(payment).rejects.toThrow();
    expect(sentTo('/transfer/card')).toEqual([]);
  });
});

describe('an answer that comes after an absence so long that the sign-in begins anew', () => {
  it.each([
    ['a success', () => ({ amount: 1 })],
    ['a refusal', () => Promise.reject(refusal(400, { title: 'موجودی کافی نیست' }))],
    ['a lost connection', () => Promise.reject(new HttpError('lost'))],
  ])('reaches nobody: %s', async (_, answer) => {
    bank({
      '/block': () => {
        session.requireSignIn();
        return answer();
      },
    });
    const error: unknown = await HttpService.post('/block', {}).catch((reason: unknown) => reason);
    expect([error instanceof HttpError, mayHaveBeenDone(error)]).toEqual([true, false]);
    expect(shown).toEqual([]);
  });

  it('brings no code to the phone', async () => {
    await expireToken();
    store.dispatch(getOtpUrls({ android: { '/api/block': 'BLOCK' }, ios: { '/api/block': 'BLOCK' } }));
    bank({
      '/sms/otp/BLOCK': () => ({ otpIsRequired: false }),
      '/auth/token': () => {
        session.requireSignIn();
        return { accessToken: 'new', refreshToken: 'r2' };
      },
    });
    await expect(HttpService.post('/block', {})).rejects.toThrow('ended');
    expect(sentTo('/sms/otp/BLOCK')).toHaveLength(1);
    // The old refresh token can't be used again, so the new one must be stored all the same.
    expect((await readSignIn())?.refreshToken).toBe('r2');
  });

  it('still ends a sign-out', async () => {
    bank({ '/logout': () => session.requireSignIn() });
    await expect(UserApi.logout()).resolves.toMatchObject({ status: 200 });
  });
});

describe('an action that needs a code', () => {
  const PAYMENT = { amount: 1000 };
  const sheets: unknown[] = [];
  beforeEach(() => {
    sheets.length = 0;
    store.dispatch(getOtpUrls({ android: { '/api/transfer/card': 'CARD' }, ios: { '/api/transfer/card': 'CARD' } }));
    bank({ '/sms/otp/CARD': () => ({ otpIsRequired: true, remainingTtl: 120 }) });
  });
  const openSheet = (payload: unknown) => void sheets.push(payload);
  beforeAll(() => eventEmitter.on(Events.otp, openSheet));
  afterAll(() => eventEmitter.off(Events.otp, openSheet));
  const settled = () => new Promise<void>((resolve) => setTimeout(() => resolve(), 20));

  it('waits for the customer and sends the code just typed, not an older one', async () => {
    store.dispatch(getAppPin({ code: '11111', date: new Date(), duration: 120 }));
    const payment = HttpService.post('/transfer/card', PAYMENT);
    await settled();
    expect(sentTo('/transfer/card')).toHaveLength(0);
    eventEmitter.emit('otpSubmitted', '22222');
    await payment;
    expect(sentTo('/transfer/card')[0]?.headers.actionOtp).toBe('22222');
    expect(sheets).toMatchObject([{ body: PAYMENT, otpType: 'CARD' }]);
  });

  it('is not sent when the sheet is closed, and the next one asks with a sheet of its own', async () => {
    const first = HttpService.post('/transfer/card', PAYMENT);
    const second = HttpService.post('/transfer/card', { amount: 2000 });
    await settled();
    expect(sheets).toHaveLength(1);
    eventEmitter.emit('dismissModal', undefined);
    await expect(first).rejects.toThrow('OTP modal closed without submitting value.');
    await settled();
    expect(sheets).toHaveLength(2);
    eventEmitter.emit('otpSubmitted', '33333');
    await second;
    expect(sentTo('/transfer/card').map(({ body }) => body)).toEqual(['{"amount":2000}']);
    expect(shown).toEqual([]);
  });

  it('fails when the code request fails, and never takes the answer of that request for its own', async () => {
    await expireToken();
    bank({
      '/auth/token': () => ({ accessToken: 'new', refreshToken: 'r2', fileToken: 'f2' }),
      '/sms/otp/CARD': () => {
        throw refusal(400, { title: 'پیامک ارسال نشد' });
      },
    });
    await expect(HttpService.post('/transfer/card', PAYMENT)).rejects.toThrow();
    expect(sentTo('/transfer/card')).toHaveLength(0);
    expect(shown).toHaveLength(1);
  });
});

describe('a signature', () => {
  it('covers the method and the path as called, for the requests the bank lists', async () => {
    store.dispatch(getNeededSignUrls(['POST-/api/transfer/**'], [], ['POST-/api/transfer/free']));
    await HttpService.post('/transfer/card', {}, { params: { a: 1 } });
    await HttpService.post('/transfer/free', {});
    expect(sent().map(({ headers }) => headers.signature)).toEqual([
      '0012345679 signs POST-/api/transfer/card',
      undefined,
    ]);
  });

  it('isn’t changed by an empty entry in the bank’s lists', async () => {
    const empty = [null as never, ''];
    store.dispatch(getNeededSignUrls([...empty, 'POST-/api/transfer/**'], empty, empty));
    await HttpService.post('/transfer/card', {});
    await HttpService.post('/other', {});
    expect(sent().map(({ headers }) => headers.signature)).toEqual([
      '0012345679 signs POST-/api/transfer/card',
      undefined,
    ]);
  });

  it('that cannot be made keeps the request from being sent', async () => {
    store.dispatch(getNeededSignUrls(['POST-/api/transfer/card'], ['POST-/api/transfer/card'], []));
    store.dispatch({ type: 'get_tavoro_preference_biometric_auth_on_trx', payload: 'true' } as never);
    await expect(HttpService.post('/transfer/card', {})).rejects.toThrow('signature undefined');
    expect(sent()).toEqual([]);
  });
});

it('tells the tokens to the bank alone, even for a full address that the bank gave', async () => {
  await HttpService.get('https://files.example/receipt.pdf', { responseType: 'arraybuffer' });
  expect(sent()[0]?.headers).toMatchObject({ ClientId: 'mobile' });
  expect(sent()[0]?.headers).not.toHaveProperty('authorization');
});

it.each([
  ['', 'خطا سمت سرور'],
  [{ message: 'ok' }, 'خطا سمت سرور'],
  [{ code: 'BLOCKED', title: 'مسدود', message: 'انجام نشد.' }, 'مسدود'],
])('a success that answers nothing (%j) is told as a failure', async (data, title) => {
  bank({ '/loans': () => data });
  await expect(HttpService.get('/loans')).rejects.toThrow(HttpError);
  expect(shown.map(({ text1 }) => text1)).toEqual([title]);
});

it('a "none" is outdated by a payment that was made while it was on its way', async () => {
  const ask = async () => (await HttpService.get('/cards', { none: { cards: [] } })).data as object;
  answers.mockImplementationOnce(async () => {
    changes.note();
    return { status: 204, headers: {}, data: '' as never };
  });
  const early = await ask();
  const late = await ask();
  expect([early, late].map((none) => changes.isOutdated(none))).toEqual([true, false]);
});

it('the failure of what was asked before a payment isn’t told over its receipt', async () => {
  const ask = async (meanwhile: () => Promise<unknown>) => {
    answers.mockImplementationOnce(async () => {
      await meanwhile();
      throw refusal(504);
    });
    await expect(HttpService.get('/cards')).rejects.toThrow(HttpError);
    return shown.length;
  };
  const pay = () => requestPayment({ method: 'POST', path: '/transfer', payment: {} });
  // Here the customer may have pressed a button, and be waiting for the answer.
  const change = () => changing(HttpService.put('/title'));
  expect([await ask(pay), await ask(change)]).toEqual([0, 1]);
});

describe('a refusal', () => {
  const refuse = (status: number, data: unknown, responseType?: 'arraybuffer') => {
    bank({
      '/cards': () => {
        throw refusal(status, data);
      },
    });
    return expect(HttpService.get('/cards', { responseType })).rejects.toThrow();
  };

  it.each([
    ['the words of the bank', 400, { title: 'کارت مسدود است', message: 'با بانک تماس بگیرید' }, 'کارت مسدود است'],
    ['our own when its words are no texts', 400, { title: {}, message: [{ field: 'amount' }] }, 'خطا سمت سرور'],
    ['our own when the bank has none', 500, '', 'خطا سمت سرور'],
    ['our own when its record has none', 502, { status: 502, error: 'Bad Gateway' }, 'خطا سمت سرور'],
    ['of the VPN when something between us and the bank refuses', 403, '<html>', 'خطای دسترسی به اینترنت'],
    ['of the VPN for a download too', 403, new ArrayBuffer(2), 'خطای دسترسی به اینترنت'],
    ['the words of the bank for a 403 of its own', 403, { status: 403, title: 'اجازه ندارید' }, 'اجازه ندارید'],
    ['of the file for a download', 404, new ArrayBuffer(2), 'خطای بارگیری فایل'],
  ])('is told in %s', async (_, status, data, title) => {
    await refuse(status, data, data instanceof ArrayBuffer ? 'arraybuffer' : undefined);
    expect(shown.map(({ text1 }) => text1)).toEqual([title]);
  });

  it('of the device forgets the customer once, however many requests meet it', async () => {
    const refused = () => {
      throw refusal(403, { status: 403, code: 'NO_DEVICE_HAS_BEEN_REGISTERED', title: 'دستگاه ناشناس' });
    };
    bank({ '/cards': refused, '/deposits': refused });
    await Promise.allSettled([HttpService.get('/cards'), HttpService.get('/deposits')]);
    await new Promise<void>((resolve) => setTimeout(() => resolve(), 20));
    expect(await readSignIn()).toBeUndefined();
    expect(deleteDeviceKeys).toHaveBeenCalledTimes(1);
    expect(session.isOpen()).toBe(false);
    expect(shown.at(-1)?.text1).toBe('دستگاه ناشناس');
  });
});

it.each([
  ['/auth/password/reset/otp', 'دسترسی غیرمجاز!'],
  // The sign-in that begins with this one must not be started again.
  ['/auth/sendOtp', 'کد ملی مسدود است'],
])('a customer whose sign-in is gone, and who is refused for that at %s, reads %s', async (path, title) => {
  session.forgetCustomer();
  await removeValue(CONFIG_STORAGE_KEY);
  bank({
    [path]: () => {
      throw refusal(401, { code: 'UNAUTHORIZED', title: 'کد ملی مسدود است' });
    },
  });
  await expect(HttpService.post(path, {})).rejects.toThrow();
  expect(shown.map(({ text1 }) => text1)).toEqual([title]);
});

it('before the sign-in nothing but the request goes out', async () => {
  await removeValue(CONFIG_STORAGE_KEY);
  store.dispatch(getNeededSignUrls(['GET-/api/config'], [], []));
  await HttpService.get('/config', {
    headers: { isBiometricSupported: 'false' },
    params: { v: '1.10.0', none: undefined },
  });
  expect(sent()[0]).toMatchObject({ url: '/api/config?v=1.10.0', timeout: 60_000 });
  expect(Object.entries(sent()[0]?.headers ?? {}).filter(([, value]) => value)).toEqual([
    ['ClientId', 'mobile'],
    ['Accept-Language', 'fa'],
    ['isbiometricsupported', 'false'],
  ]);
});

it('sends a record as a form where one is wanted, without what is absent', async () => {
  const append = jest.spyOn(FormData.prototype, 'append');
  const fields = { fileBase64: 'abc', serialNumber: undefined };
  await HttpService.post('/signature', fields, { headers: { 'content-type': 'multipart/form-data' } });
  const { body, headers } = sent()[0] ?? {};
  expect(body).toBeInstanceOf(FormData);
  expect(append.mock.calls).toEqual([['fileBase64', 'abc']]);
  // The platform adds the header itself, with the form's boundary.
  expect(headers).not.toHaveProperty('content-type');
});

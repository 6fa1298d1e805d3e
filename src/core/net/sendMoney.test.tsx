import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { appState } from '@/platform/appstate';
import type { State } from '@/platform/appstate/types';
import { CONFIG_STORAGE_KEY, UNTOLD_PAYMENT } from '../constants/storageKeys';
import { endSession } from '../endSession';
import { addEventListener, eventEmitter, Events } from '../events';
import { goHome } from '../navigation/goHome';
import { enterApp, navigate, navigationRef, replace, reset } from '../navigation/navigation';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { Navigator, Screen } from '../navigation/testNavigator';
import { session } from '../session';
import { getNeededSignUrls } from '../statestore/app/actions';
import { store } from '../statestore/store';
import { readOwn } from '../storage/ownRecords';
import { removeValue, storeData } from '../storage/records';
import { toasts } from '../toast';
import type { CodeSheet } from './actionOtp';
import { changes } from './changes';
import { moneyOrderWithoutAnswer, receiptOrder, type MoneyOrder } from './moneyOrder';
import { sendMoney } from './sendMoney';
import { untoldPayment } from './untoldPayment';

jest.mock('@/platform/device', () => ({ device: { applicationName: 'App', id: async () => 'device-1' } }));
jest.mock('@/platform/random', () => ({ randomBytes: (count: number) => new Uint8Array(count) }));
jest.mock('@/platform/storage', () => jest.requireActual<object>('@/platform/storage/testStorage'));
jest.mock('../storage/deviceKeys', () => ({
  signWithoutBiometric: async () => undefined,
  deleteDeviceKeys: async () => undefined,
}));

const [SARA, REZA] = ['0012345679', '0020000014'];
const PAYMENT = '/api/transfer/paya';
const CODE = '/api/sms/otp/BILL_PAYMENT';
const TOKEN = '/api/auth/token';
const RECEIPT = { status: 'SUCCESSFUL', originKey: '42' };
const NOT_MADE = 'درخواست شما انجام نشد';
const POOR = { code: 'NO_FUNDS', title: 'موجودی کافی نیست', status: 400 };

/** A status and a body, or what happens to the connection. */
type Reply = readonly [status: number, body: unknown] | 'error' | 'timeout';
let replies: Record<string, (Reply | Promise<Reply>)[]>;
let sent: { url: string; headers: Record<string, string> }[];
const paymentsSent = () => sent.filter(({ url }) => url === PAYMENT);

/** In place of XMLHttpRequest, so that the reading of bodies is tested too. */
class Wire {
  url = '';
  headers: Record<string, string> = {};
  open = (_method: string, url: string) => (this.url = url);
  setRequestHeader = (name: string, value: string) => (this.headers[name] = value);
  getAllResponseHeaders = () => '';
  async send(this: Wire & Record<`on${'load' | 'error' | 'timeout'}`, () => void>) {
    sent.push(this);
    const reply = await replies[this.url]?.shift();
    if (!reply) throw new Error(`Nothing more should go to ${this.url}.`);
    if (typeof reply === 'string') return this[`on${reply}`]();
    const [status, body] = reply;
    Object.assign(this, { status, responseText: typeof body === 'string' ? body : JSON.stringify(body) });
    this.onload();
  }
}
Object.assign(globalThis, { XMLHttpRequest: Wire });

/** A reply that comes when the test says so. */
const held = () => {
  let answer: (reply: Reply) => void = () => undefined;
  const reply = new Promise<Reply>((resolve) => (answer = resolve));
  return { reply, release: (given: Reply) => settle(() => answer(given)) };
};

let sight: State;
const watchers = new Set<(state: State) => void>();
jest.spyOn(appState, 'current').mockImplementation(() => sight);
jest.spyOn(appState, 'listen').mockImplementation((listener) => {
  watchers.add(listener);
  return () => void watchers.delete(listener);
});
const show = (state: State) => {
  sight = state;
  [...watchers].forEach((watcher) => watcher(state));
};

let told: (string | undefined)[];
let isWaiting = false;
toasts.addHost({ show: ({ text1 }) => told.push(text1), hide: () => undefined });
addEventListener(Events.paymentUnknown, () => told.push('unknown sheet'));
// As the shell does.
session.onOpened(() => void untoldPayment.warn());
addEventListener(Events.serverError, () => told.push('busy sheet'));
addEventListener(Events.paymentUnderWay, (value) => (isWaiting = Boolean(value)));

/** Runs the step, and then all that waits for nothing but promises. */
const settle = (step?: () => unknown) =>
  act(async () => {
    step?.();
    await new Promise<void>((resolve) => setTimeout(resolve));
  });

const signIn = async (nationalCode: string) => {
  await storeData(CONFIG_STORAGE_KEY, { isEncrypted: true, accessToken: 'a1', refreshToken: 'r1', nationalCode });
  await settle(() => enterApp(nationalCode, undefined));
};
const screens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const balanceLoads = () => [changes.count()];

// These two screens stand for a form and its receipt, since they need no parameters.
const [FORM, DONE] = [ROUTE_NAMES.feedback, ROUTE_NAMES.profile];
const STARTS = [ROUTE_NAMES.splash, ROUTE_NAMES.nationalCodeScreen];
const Nothing = () => null;
const Tabs = () => (
  <Navigator>
    <Screen name="Home" component={Nothing} />
  </Navigator>
);
const answered = jest.fn();

const pay = (otpType?: string, order: MoneyOrder<unknown> = receiptOrder('/transfer/paya', { amount: 1000 })) =>
  sendMoney(order, {
    otpType,
    opens: DONE,
    onAnswered: (answer, replaceForm) => {
      answered(answer);
      replaceForm(DONE);
    },
  });

beforeEach(async () => {
  [replies, sent, told, sight] = [{}, [], [], 'active'];
  answered.mockReset();
  await removeValue(UNTOLD_PAYMENT);
  store.dispatch(getNeededSignUrls([], [], []));
  render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        {[...STARTS, ROUTE_NAMES.tabScreens, ROUTE_NAMES.settings, FORM, DONE].map((name) => (
          <Screen key={name} name={name} component={name === ROUTE_NAMES.tabScreens ? Tabs : Nothing} />
        ))}
      </Navigator>
    </NavigationContainer>,
  );
  await signIn(SARA);
  act(() => navigate(FORM));
});

const UNKNOWN = ['unknown', ['unknown sheet']] as const;

it.each<[string, Reply[], string, readonly string[]]>([
  ['a receipt', [[200, RECEIPT]], 'answered', []],
  [
    '401, and a receipt for the renewed token',
    [
      [401, {}],
      [200, RECEIPT],
    ],
    'answered',
    [],
  ],
  [
    '401 twice',
    [
      [401, {}],
      [401, {}],
    ],
    'refused',
    [NOT_MADE],
  ],
  ['400 from the bank', [[400, POOR]], 'refused', [POOR.title]],
  ['503 from the bank', [[503, { additionalData: { description: 'busy' } }]], 'refused', ['busy sheet']],
  ['no answer in time', ['timeout'], ...UNKNOWN],
  ['a connection that breaks', ['error'], ...UNKNOWN],
  ['408', [[408, POOR]], ...UNKNOWN],
  ['500 with words', [[500, POOR]], ...UNKNOWN],
  ['502 from a gateway', [[502, { status: 502, error: 'Bad Gateway' }]], ...UNKNOWN],
  ['503 from a gateway, with a page', [[503, '<html>']], ...UNKNOWN],
  ['503 from a gateway, with a record', [[503, { title: 'Service Unavailable', status: 503 }]], ...UNKNOWN],
  ['429 from a gateway', [[429, { message: 'API rate limit exceeded' }]], ...UNKNOWN],
  ['504 from a gateway', [[504, '']], ...UNKNOWN],
  ['403 from a filter', [[403, '<html>']], ...UNKNOWN],
  ['302', [[302, '']], ...UNKNOWN],
  ['200 with a page', [[200, '<html>']], ...UNKNOWN],
  ['200 without the receipt', [[200, '']], ...UNKNOWN],
  ['200 with an empty record', [[200, {}]], ...UNKNOWN],
  ['200 with a record that is no receipt', [[200, { message: 'ok', status: 'SUCCESS' }]], ...UNKNOWN],
  ['200 with the order itself', [[200, { amount: 1000 }]], ...UNKNOWN],
])('%s', async (_, answers, outcome, words) => {
  replies = { [PAYMENT]: [...answers], [TOKEN]: [[200, { accessToken: 'a2' }]] };
  const before = balanceLoads();
  await act(async () => expect(await pay()).toMatchObject({ outcome }));
  expect(paymentsSent()).toHaveLength(answers.length);
  expect(told).toEqual(words);
  expect(screens()).toEqual(['TabScreens', outcome === 'answered' ? DONE : FORM]);
  expect(answered.mock.calls).toEqual(outcome === 'answered' ? [[RECEIPT]] : []);
  expect(balanceLoads()).toEqual(before.map((count) => count + 1));
  expect(isWaiting).toBe(false);
  expect(await readOwn(UNTOLD_PAYMENT, SARA)).toEqual(outcome === 'unknown' ? { howToCheck: '' } : {});
});

it('leaves a filled form when the fate is unknown, but keeps it after a refusal', async () => {
  const payByForm = () =>
    sendMoney(receiptOrder('/transfer/paya', {}), { onUnknown: goHome, onAnswered: () => answered() });
  replies = { [PAYMENT]: [[400, POOR], 'timeout'] };
  await settle(payByForm);
  expect(screens()).toEqual(['TabScreens', FORM]);
  await settle(payByForm);
  expect([screens(), told]).toEqual([['TabScreens'], [POOR.title, 'unknown sheet']]);
});

it('leaves no toast of a refused try beside the outcome of the next', async () => {
  let shown: string | undefined;
  const removeHost = toasts.addHost({ show: ({ text1 }) => (shown = text1), hide: () => (shown = undefined) });
  replies = { [PAYMENT]: [[400, POOR], 'timeout'] };
  await settle(pay);
  expect(shown).toBe(POOR.title);
  await settle(pay);
  expect([shown, told]).toEqual([undefined, ['unknown sheet']]);
  removeHost();
});

it.each([
  ['in front', () => undefined, [DONE]],
  ['covered by another screen', () => navigate(ROUTE_NAMES.settings), [DONE, ROUTE_NAMES.settings]],
  ['closed', goHome, []],
])('replaces a form that is %s by the page that shows what became of the order', async (_, meanwhile, expected) => {
  const { reply, release } = held();
  replies = { [PAYMENT]: [reply] };
  const onUnknown = (replaceForm: typeof replace) => replaceForm(DONE);
  await settle(() => sendMoney(receiptOrder('/transfer/paya', {}), { onAnswered: answered, onUnknown }));
  act(meanwhile);
  await release('timeout');
  expect([screens(), told]).toEqual([['TabScreens', ...expected], ['unknown sheet']]);
});

it.each([
  [{ status: 'FAILED' }, 'answered'],
  [{ amount: '1,000', transactionDate: '17 دی' }, 'answered'],
  [{ id: 7 }, 'unknown'],
])('200 with %j in place of a receipt is %s', async (body, outcome) => {
  replies = { [PAYMENT]: [[200, body]] };
  await act(async () => expect(await pay()).toMatchObject({ outcome }));
});

it.each([
  ['', 'answered'],
  [{}, 'answered'],
  [{ id: 7, status: 'WAITING', message: 'ثبت شد' }, 'answered'],
  [{ status: 200, message: 'OK' }, 'answered'],
  [{ code: '0' }, 'answered'],
  ['<html>', 'unknown'],
  [{ status: 'SUSPENDED' }, 'unknown'],
  [POOR, 'unknown'],
  [{ ...POOR, requestId: 7 }, 'unknown'],
  [{ error: 'timeout' }, 'unknown'],
  [{ success: false }, 'unknown'],
])('200 with %j to an order whose answer is not read is %s', async (body, outcome) => {
  replies = { [PAYMENT]: [[200, body]] };
  const order = moneyOrderWithoutAnswer('/transfer/paya', {});
  await act(async () => expect(await pay(undefined, order)).toMatchObject({ outcome }));
});

describe('nothing is sent, and the form stays, when', () => {
  const SHEET: Reply = [200, { otpIsRequired: true }];
  const type = () => eventEmitter.emit('otpSubmitted', '12345');

  it.each<[string, Reply, () => unknown, string[]]>([
    ['the code request is lost', 'error', () => undefined, [NOT_MADE]],
    ['the code request is refused', [400, POOR], () => undefined, [POOR.title]],
    ['the code sheet is closed', SHEET, () => eventEmitter.emit('dismissModal', undefined), []],
    ['the code sheet can’t be loaded', SHEET, () => eventEmitter.emit('dismissModal', 'noCode'), [NOT_MADE]],
    ['the app is locked by then', SHEET, () => [session.lock(), type()], [NOT_MADE]],
    [
      'no key can sign',
      SHEET,
      () => [store.dispatch(getNeededSignUrls([`POST-${PAYMENT}`], [], [])), type()],
      [NOT_MADE],
    ],
  ])('%s', async (_, reply, meanwhile, words) => {
    replies = { [CODE]: [reply] };
    const before = balanceLoads();
    const verdict = pay('BILL_PAYMENT');
    await settle();
    await settle(meanwhile);
    await settle(() => session.open());
    expect(await verdict).toMatchObject({ outcome: 'notSent' });
    expect([paymentsSent(), told, screens(), balanceLoads()]).toEqual([[], words, ['TabScreens', FORM], before]);
  });
});

it('tells who closes the second code sheet, after a refused token, that nothing was paid', async () => {
  const notices: unknown[] = [];
  const note = ({ notice }: CodeSheet) => void notices.push(notice);
  eventEmitter.on(Events.otp, note);
  const wanted: Reply = [200, { otpIsRequired: true }];
  replies = { [CODE]: [wanted, wanted], [PAYMENT]: [[401, {}]], [TOKEN]: [[200, { accessToken: 'a2' }]] };
  const verdict = pay('BILL_PAYMENT');
  await settle();
  await settle(() => eventEmitter.emit('otpSubmitted', '12345'));
  await settle(() => eventEmitter.emit('dismissModal', undefined));
  eventEmitter.off(Events.otp, note);
  expect(await verdict).toMatchObject({ outcome: 'notSent' });
  expect(notices).toEqual([undefined, expect.stringContaining('مبلغی برداشت نشده است')]);
  expect([paymentsSent().length, told]).toEqual([1, [NOT_MADE]]);
});

it('opens no code sheet over the next sign-in', async () => {
  const { reply, release } = held();
  const opened = jest.fn();
  eventEmitter.on(Events.otp, opened);
  replies = { [CODE]: [reply] };
  await settle(() => pay('BILL_PAYMENT'));
  await settle(() => [session.requireSignIn(), reset(ROUTE_NAMES.splash)]);
  await release([200, { otpIsRequired: true }]);
  eventEmitter.off(Events.otp, opened);
  expect(opened).not.toHaveBeenCalled();
  await signIn(SARA);
  expect([paymentsSent(), told, isWaiting]).toEqual([[], [NOT_MADE], false]);
});

it('sends one payment, with its code, however often and from wherever it is called meanwhile', async () => {
  const { reply, release } = held();
  replies = { [CODE]: [[200, { otpIsRequired: true }]], [PAYMENT]: [reply] };
  await settle(() => [1, 2, 3, 4, 5].map(() => pay('BILL_PAYMENT')));
  await settle(() => eventEmitter.emit('otpSubmitted', '12345'));
  await settle(() => [pay(), pay('BILL_PAYMENT')]);
  expect(isWaiting).toBe(true);
  await release([200, RECEIPT]);
  expect(sent.map(({ url, headers }) => [url, headers.actionOtp])).toEqual([
    [CODE, undefined],
    [PAYMENT, '12345'],
  ]);
  expect([answered.mock.calls.length, told, isWaiting]).toEqual([1, [], false]);
});

it('leaves the form for good when our own code fails on the answer', async () => {
  const reported = jest.spyOn(Promise, 'reject').mockReturnValue(Promise.resolve() as Promise<never>);
  replies = { [PAYMENT]: [[200, RECEIPT]] };
  answered.mockImplementation(() => {
    throw new TypeError('source is undefined');
  });
  await settle(pay);
  expect([screens(), told]).toEqual([['TabScreens'], ['unknown sheet']]);
  expect(reported).toHaveBeenCalledWith(expect.any(TypeError));
  reported.mockRestore();
});

it('ends the session at once when the bank refuses the device, and tells the fate of the payment later', async () => {
  replies = { [PAYMENT]: [[403, { status: 403, code: 'NO_DEVICE_HAS_BEEN_REGISTERED', title: 'دستگاه ناشناس' }]] };
  await settle(pay);
  expect([screens(), told]).toEqual([['Splash'], ['دستگاه ناشناس']]);
  told = [];
  await signIn(SARA);
  expect([screens(), isWaiting, told]).toEqual([['TabScreens'], false, [NOT_MADE]]);
});

describe('a late verdict', () => {
  let release: (reply: Reply) => Promise<void>;
  beforeEach(async () => {
    const payment = held();
    release = payment.release;
    replies = { [PAYMENT]: [payment.reply] };
    await settle(pay);
  });
  const startAnew = () => settle(() => [session.requireSignIn(), reset(ROUTE_NAMES.splash)]);

  it('replaces the form, not the screen that has been opened over it', async () => {
    act(() => navigate(ROUTE_NAMES.settings));
    await release([200, RECEIPT]);
    expect(screens()).toEqual(['TabScreens', 'settings', DONE]);
  });

  it('that refuses the device doesn’t sign out the next customer', async () => {
    await settle(() => endSession(ROUTE_NAMES.splash));
    await signIn(REZA);
    await release([403, { status: 403, code: 'NO_DEVICE_HAS_BEEN_REGISTERED', title: 'دستگاه ناشناس' }]);
    expect([session.isOpen(), screens(), told]).toEqual([true, ['TabScreens'], []]);
  });

  it('waits until the app is in sight and unlocked', async () => {
    show('background');
    await release([400, POOR]);
    await settle(() => [session.lock(), show('active')]);
    expect([told, isWaiting]).toEqual([[], true]);
    await settle(() => session.open());
    expect([told, isWaiting]).toEqual([[POOR.title], false]);
  });

  it.each([
    ['a long absence', startAnew],
    ['the end of the session', () => settle(() => endSession(ROUTE_NAMES.splash))],
  ])('opens the receipt over the tabs after %s and the password', async (_, leave) => {
    await leave();
    await release([200, RECEIPT]);
    expect(screens()).toEqual(['Splash']);
    await signIn(SARA);
    expect(screens()).toEqual(['TabScreens', DONE]);
  });

  it.each<[string, Reply, string[]]>([
    ['a receipt', [200, RECEIPT], ['unknown sheet']],
    ['a lost answer', 'error', ['unknown sheet']],
    ['a refusal', [400, POOR], []],
  ])('is not shown to another customer, but its payer is warned later: %s', async (_, reply, warnings) => {
    await startAnew();
    await signIn(REZA);
    expect(isWaiting).toBe(false);
    await release(reply);
    expect([screens(), told, answered.mock.calls]).toEqual([['TabScreens'], [], []]);
    await startAnew();
    await signIn(SARA);
    expect(told).toEqual(warnings);
  });
});

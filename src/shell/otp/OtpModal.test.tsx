/*
 * Tests the sheet for one-time codes through what its callers notice: the events it emits, the
 * action it runs and the pin in the store. `draw` mounts OtpModal directly, while `drawShell` goes
 * through SheetOnEvent to cover lazy loading and unmounting. Time is simulated, because the modal
 * waits 400 ms between a complete code and its sending. Codes come from `type` or `receive`, and
 * the listeners below note each outcome in `answers`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { sheets } from '@/components';
import { SheetHost } from '@/components/sheet/SheetHost';
import { stack } from '@/components/sheet/stack';
import { eventEmitter } from '@/core/events';
import type { CodeSheet } from '@/core/net/actionOtp';
import { ConfigApi } from '@/core/net/ConfigApi';
import { HttpError } from '@/core/net/transport';
import { session } from '@/core/session';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { smsCode } from '@/platform/smscode';
import { SheetOnEvent } from '../SheetOnEvent';
import OtpModal from './OtpModal';

// Requests for another code don't reach the network, and each test can decide how they end.
jest.mock('@/core/net/ConfigApi', () => ({ ConfigApi: { sendOtp: jest.fn() } }));
// `listen` returns a function, as its caller needs one to stop listening. The mock also keeps the
// listener for `receive`.
jest.mock('@/platform/smscode', () => ({ smsCode: { listen: jest.fn(() => jest.fn()) } }));

/** What the requests that wait for a code receive. */
const answers: string[] = [];
// These two listeners stay for the whole file. They hold on to this one array, which is why it is
// emptied in place before each test and not replaced.
eventEmitter.on('otpSubmitted', (code) => answers.push(code));
// The modal emits this event without a reason, which is noted as 'none' so that a cancellation can
// be told from silence.
eventEmitter.on('dismissModal', (reason) => answers.push(reason ?? 'none'));

beforeEach(() => {
  jest.useFakeTimers();
  answers.length = 0;
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, and act applies the state changes
 * that follow.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

let openings = 0;
/**
 * Each call of `element` makes an opening with a new number and payload. Drawing it again
 * therefore acts as another request that reaches the same mounted modal.
 */
const draw = async (data: CodeSheet['data'] = {}) => {
  const element = (phoneNumber: string) => (
    <SheetHost>
      <OtpModal
        opening={{
          number: ++openings,
          payload: { data: { phoneNumber, remainingTtl: 120, ...data }, body: { amount: 5 }, otpType: 'TRANSFER_PAYA' },
        }}
        onClosed={() => undefined}
      />
    </SheetHost>
  );
  const { rerender, store } = drawWithStore(element('09120000001'));
  // Gives the sheet time to open, since the modal ignores codes until then.
  await pass(500);
  return { openAgain: () => rerender(element('09120000002')), pin: () => store.getState().app.pin };
};

const type = (code: string) => fireEvent.changeText(screen.getByLabelText('کد تایید'), code);
/**
 * Hands the SMS to the listener registered last, as an earlier one may belong to a previous code.
 */
const receive = (sms: string) => act(() => jest.mocked(smsCode.listen).mock.lastCall?.[0](sms));
const close = () => fireEvent.press(screen.getByTestId('modal-close-button'));

// The action notes itself in `answers` too, which proves the order: the event comes first, then
// the action. The pin is stored before both, since the action's requests read it.
test('a complete code is the answer, once, and goes with what the action sends', async () => {
  const action = jest.fn(() => answers.push('action'));
  const { pin } = await draw({ action });
  // Four digits are not a complete code, so nothing is sent however long the wait.
  type('۴۸۲۱');
  await pass(1000);
  expect(answers).toEqual([]);
  // Typed in Persian digits, the code is still emitted in Latin ones.
  type('۴۸۲۱۳');
  await pass(1000);
  expect(answers).toEqual(['48213', 'action']);
  expect(pin()).toMatchObject({ code: '48213', duration: 120 });
});

// The number is how often `closeModal` has to be called. The sheet's button goes through `cancel`,
// which calls it, while Back and the backdrop dismiss the sheet without it.
test.each([
  ['its button', close, 1],
  ['Back', () => act(() => void stack.goBack()), 0],
  [
    'a press beside it',
    () => fireEvent.press(screen.getByTestId('sheet-backdrop', { includeHiddenElements: true })),
    0,
  ],
])(
  'who closes the sheet in time by %s confirms nothing, whatever was typed or comes by SMS',
  async (_, leave, calls) => {
    const closeModal = jest.fn();
    const action = jest.fn();
    const { pin } = await draw({ action, closeModal });
    // After 300 of the 400 ms the code is complete but not sent yet, so leaving now has to stop
    // the pending timer.
    type('48213');
    await pass(300);
    leave();
    // The SMS arrives once the sheet is closing, when `take` has to ignore it.
    receive('رمز: 48213');
    await pass(1000);
    expect(answers).toEqual(['none']);
    expect([closeModal, action].map(({ mock }) => mock.calls.length)).toEqual([calls, 0]);
    expect(pin()).toEqual({});
  },
);

// During a drag the modal checks again every 400 ms instead of sending. The first second thus
// covers the checks at about 400 and 800 ms, and the next check after the release sends the code.
test('a code is not sent while a finger drags its sheet down', async () => {
  await draw();
  type('48213');
  const { key } = stack.top()!;
  stack.drag(key);
  await pass(1000);
  expect(answers).toEqual([]);
  stack.drag(undefined);
  await pass(1000);
  expect(answers).toEqual(['48213']);
});

// The first half dismisses the sheet with four digits entered. The second types nothing, so the
// answer can only come from the SMS.
test('Back with half a code is no answer; the code of an SMS is one', async () => {
  await draw();
  type('4821');
  act(() => void sheets.dismissTop());
  await pass(1000);
  expect(answers).toEqual(['none']);

  await draw();
  receive('رمز: ۴۸۲۱۳');
  await pass(1000);
  expect(answers).toEqual(['none', '48213']);
});

test('another code counts from its own time, and so does another request on the open sheet', async () => {
  // The first request for another code fails and the second succeeds, so the button must still
  // work after a failure.
  jest.mocked(ConfigApi.sendOtp).mockRejectedValueOnce(new HttpError('no connection'));
  jest
    .mocked(ConfigApi.sendOtp)
    .mockResolvedValueOnce({ data: { otpIsRequired: true, remainingTtl: 60 } } as Awaited<
      ReturnType<typeof ConfigApi.sendOtp>
    >);
  const { openAgain } = await draw();
  // One second more than the 120 for which the first code is valid, so that the timer offers
  // another.
  await pass(121_000);
  const again = () => fireEvent.press(screen.getByText('ارسال دوباره کد تایید'));
  again();
  await pass(10);
  again();
  await pass(10);
  // The 60 seconds of the new answer count, not the 120 of the first code.
  expect(screen.getByText('01:00')).toBeTruthy();
  expect(ConfigApi.sendOtp).toHaveBeenLastCalledWith('TRANSFER_PAYA', { amount: 5 });

  // The code is still in its pause when the next request arrives. It must not confirm that one, so
  // `answers` stays empty and the timer shows the new request's own 120 seconds.
  type('48213');
  openAgain();
  await pass(1000);
  expect(screen.getByText('09120000002')).toBeTruthy();
  expect(screen.getByText('02:00')).toBeTruthy();
  expect(answers).toEqual([]);
});

/** The sheet as the shell mounts it, which loads its code when it is asked for. */
const drawShell = (load: () => Promise<{ default: typeof OtpModal }>) => {
  // Does nothing until SheetOnEvent subscribes, when `listen` puts the real opener in its place.
  let ask: (sheet: CodeSheet) => void = () => undefined;
  const listen = (open: typeof ask) => {
    ask = open;
    return () => undefined;
  };
  drawWithStore(
    <SheetHost>
      <SheetOnEvent listen={listen} load={load} onFail={() => answers.push('failed')} />
    </SheetHost>,
  );
  return (phoneNumber: string) =>
    ask({ data: { phoneNumber, remainingTtl: 120 }, body: { secondPassword: '1234567' }, otpType: 'CARD' });
};

// The second round shows that closing leaves the shell able to open again. The modal must be gone
// from the tree, not just hidden, because its payload holds a second password.
test('keeps nothing of a payment once it has closed, and opens for the next one', async () => {
  const ask = drawShell(async () => ({ default: OtpModal }));
  for (const phoneNumber of ['09120000001', '09120000002']) {
    ask(phoneNumber);
    await pass(500);
    expect(screen.getByText(phoneNumber)).toBeTruthy();
    close();
    await pass(1000);
    expect(screen.UNSAFE_queryByType(OtpModal)).toBeNull();
  }
});

test.each([
  ['after half a minute', () => pass(30_000), ['failed']],
  // By then another request may be waiting for a code.
  ['after the session has ended', () => session.requireSignIn(), []],
])('does not open if its code comes %s', async (_, wait, given) => {
  // Keeps the promise's resolve function, so the test decides when the sheet's code arrives.
  let arrive: (file: { default: typeof OtpModal }) => void = () => undefined;
  const ask = drawShell(() => new Promise((resolve) => (arrive = resolve)));
  ask('09120000001');
  await wait();
  // The late arrival must neither open the sheet nor add to `answers`. Only the timeout has noted
  // 'failed' by then.
  arrive({ default: OtpModal });
  await pass(1000);
  expect(answers).toEqual(given);
  expect(screen.queryByText('09120000001')).toBeNull();
});

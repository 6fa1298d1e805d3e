/*
 * Follows errors on phones from the global handler to the envelope that the native module
 * receives, with fake timers and with `endApp` in place of the handler that ends the app.
 * `beforeAll` starts the reports once and the tests share that state, so their order counts: the
 * first expects that the service isn't loaded yet, and the later ones use the connection it made.
 */
import { NativeModules } from 'react-native';
import { crashReports } from '.';

// The library is the real one; only the native module that gets its reports is mocked.
const native = {
  initNativeSdk: jest.fn(async (_options: object) => true),
  captureEnvelope: jest.fn(async (_envelope: string, _options: { hardCrashed: boolean }) => true),
};
// Any other member the library asks for is a function that returns undefined, so calls to native
// methods that aren't mocked don't fail.
NativeModules.RNSentry = new Proxy(native, { get: (known, name) => Reflect.get(known, name) ?? (() => undefined) });
jest.mock('../device', () => ({ device: { modelId: 'iPhone15,2', osVersion: '18.1' } }));

const endApp = jest.fn();
const load = jest.fn(async () => {
  const { connect } = jest.requireActual<typeof import('./service')>('./service');
  return connect({ dsn: 'https://key@crashes.example/7', environment: 'stage', release: '1.10.0' });
});

const newest = () => {
  const [envelope = '', options] = native.captureEnvelope.mock.lastCall ?? [];
  // `atob` gives one character for each byte; `escape` and `decodeURIComponent` join these into
  // UTF-8 text, without which the search for Persian letters below could never find any.
  const text = decodeURIComponent(escape(atob(envelope)));
  // The lines are the envelope's header, the item's header and the item itself, so the event is at
  // index 2.
  return { text, options, event: JSON.parse(text.trim().split('\n')[2]!) };
};

/** Called by the engine when nobody has handled a rejected promise. */
let onUnhandled: (id: number, reason: unknown) => void;

beforeAll(() => {
  jest.useFakeTimers();
  // Must come before `start`, which keeps the handler it finds as the one to call after the
  // report.
  ErrorUtils.setGlobalHandler(endApp);
  const engine = globalThis as { HermesInternal?: object };
  engine.HermesInternal = {
    // Keeps the callback that `start` registers, so that a test can play the engine's part.
    enablePromiseRejectionTracker: (options: { onUnhandled: typeof onUnhandled }) => ({ onUnhandled } = options),
  };
  crashReports.start(load);
  delete engine.HermesInternal;
});

test('an error that ends the app is stored first, and tells where it happened but not to whom', async () => {
  expect(load).not.toHaveBeenCalled();
  const error = new TypeError('no owner of 0012345679\nمریم /cards/6037991122334455');
  error.stack = `TypeError: ${error.message}\n    at pay (https://bank.example/index.js?token=secret:312:45021)`;
  ErrorUtils.getGlobalHandler()(error, true);
  // The error is fatal, so the handler holds it back until the report is done or the wait is over.
  expect(endApp).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);

  const { text, options, event } = newest();
  expect(options).toEqual({ hardCrashed: true });
  expect(event).toMatchObject({ environment: 'stage', release: '1.10.0', level: 'fatal' });
  expect(event.exception.values).toMatchObject([
    {
      type: 'TypeError',
      value: 'no owner of …\n…/cards/…',
      stacktrace: { frames: [{ function: 'pay', lineno: 312 }] },
    },
  ]);
  // `text` is the whole envelope, so a leak in a field other than the message would fail here too.
  expect(text).not.toMatch(/0012345679|مریم|6037991122334455|secret/);
  expect(endApp.mock.calls).toEqual([[error, true]]);
  expect(native.initNativeSdk.mock.calls).toMatchObject([[{ enableNativeCrashHandling: false, maxBreadcrumbs: 0 }]]);
}, 120_000);

test('a service that hangs keeps no broken app open', async () => {
  endApp.mockClear();
  // This promise never settles. `catchUncaught` waits at most 2000 ms for a report, so `endApp`
  // must have run by then.
  native.captureEnvelope.mockReturnValueOnce(new Promise(() => undefined));
  ErrorUtils.getGlobalHandler()(new Error('another'), true);
  await jest.advanceTimersByTimeAsync(2000);
  expect(endApp).toHaveBeenCalledTimes(1);
});

test('a rejected promise is reported too, from the start on', async () => {
  onUnhandled(1, new Error('refused: مریم راد'));
  await jest.advanceTimersByTimeAsync(100);
  expect(newest().event.exception.values).toMatchObject([{ type: 'Error', value: 'refused: …' }]);
});

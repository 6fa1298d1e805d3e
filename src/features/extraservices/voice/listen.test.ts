import { files } from '@/platform/files';
import { recorder } from '@/platform/recorder';
import { listen } from './listen';

jest.mock('@/platform/recorder', () => ({ recorder: { start: jest.fn() } }));
jest.mock('@/platform/files', () => ({ files: { discard: jest.fn() } }));

const STARTING_MS = 200;
let isOn: boolean;
const listeners = { onStop: jest.fn(), onSound: jest.fn(), onSilence: jest.fn() };
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  isOn = false;
  jest.mocked(recorder.start).mockImplementation(async () => {
    await new Promise<void>((resolve) => setTimeout(resolve, STARTING_MS));
    isOn = true;
    return { stop: async () => ((isOn = false), 'sound') };
  });
});
afterEach(() => jest.useRealTimers());

test('stops by itself after ten seconds, and hands the sound over once', async () => {
  const listening = listen(listeners);
  await wait(9999);
  expect(isOn).toBe(true);
  await wait(1);
  listening.stop();
  await wait(1);
  expect(isOn).toBe(false);
  expect(listeners.onSound.mock.calls).toEqual([['sound']]);
});

test.each([
  ['before the start', 300, []],
  ['while the microphone starts', 600, [['sound']]],
  ['while it records', 3000, [['sound']]],
])('cancelled %s, it leaves the microphone off and no file', async (_, ms, discarded) => {
  const listening = listen(listeners);
  await wait(ms);
  listening.cancel();
  await wait(1000);
  expect(isOn).toBe(false);
  await wait(20_000);
  expect(jest.mocked(files.discard).mock.calls).toEqual(discarded);
  for (const listener of Object.values(listeners)) expect(listener).not.toHaveBeenCalled();
});

test.each([
  ['start', () => Promise.reject(new Error('busy'))],
  ['stop', async () => ({ stop: () => Promise.reject(new Error('no file')) })],
])('tells of a microphone that fails to %s', async (_, start) => {
  jest.mocked(recorder.start).mockImplementation(start);
  listen(listeners);
  await wait(10_000);
  expect(listeners.onSilence).toHaveBeenCalledTimes(1);
  expect(listeners.onSound).not.toHaveBeenCalled();
});

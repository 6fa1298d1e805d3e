import { act, renderHook } from '@testing-library/react-native';
import { getCurrentRoute, reset } from '@/core/navigation/navigation';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';
import type { State } from '@/platform/appstate/types';
import { useLock } from './useLock';

jest.mock('@/core/navigation/navigation', () => ({
  ...jest.requireActual<object>('@/core/navigation/navigation'),
  getCurrentRoute: jest.fn(() => 'amount'),
  reset: jest.fn(),
}));

const come = (seconds: number) => {
  let tell: (state: State) => void = () => undefined;
  jest.spyOn(appState, 'listen').mockImplementation((listener) => {
    tell = listener;
    return () => undefined;
  });
  const hook = renderHook(useLock);
  const leaveFor = (away: number, onReturn?: () => void) =>
    act(() => {
      tell('background');
      jest.advanceTimersByTime(away * 1000);
      onReturn?.();
      tell('active');
    });
  act(session.open);
  leaveFor(seconds);
  return { leaveFor, ...hook };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('what comes from outside waits until a customer who was away has typed the password', () => {
  const opened = jest.fn();
  const { result, leaveFor } = come(200);
  session.whenOpen(opened);
  leaveFor(5);
  expect([result.current, opened.mock.calls.length]).toEqual([true, 0]);

  act(session.open);
  expect([result.current, opened.mock.calls.length]).toEqual([false, 1]);
  expect(reset).not.toHaveBeenCalled();
});

test('a second, longer absence leads from the password over the page to the start', () => {
  const { result, leaveFor } = come(200);
  leaveFor(500);
  expect(result.current).toBe(false);
  expect(session.isOpen()).toBe(false);
  expect(reset).toHaveBeenCalledWith('Splash');
});

test('nothing covers the new sign-in of a customer whom the bank has sent away', () => {
  const { result } = come(200);
  act(() => session.forgetCustomer());
  expect(result.current).toBe(false);
});

test('a clock that was set to a minute after leaving opens nothing', () => {
  const { result, leaveFor } = come(0);
  const leftAt = Date.now();
  leaveFor(200, () => jest.setSystemTime(leftAt + 60_000));
  expect(result.current).toBe(true);
});

test('whoever has not signed in has no password to repeat', () => {
  jest.mocked(getCurrentRoute).mockReturnValue('staticPage');
  const { result, leaveFor } = come(0);
  act(session.requireSignIn);
  leaveFor(200);
  expect(result.current).toBe(false);
});

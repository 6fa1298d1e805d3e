/*
 * Tests when VoiceActions opens the screen for a command, with fake timers and mocked navigation
 * and app state. The session is real, so locking it or ending the sign-in acts on the component as
 * in the app.
 */
import { act } from '@testing-library/react-native';
import { getCurrentRoute, navigate } from '@/core/navigation/navigation';
import { session } from '@/core/session';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { appState } from '@/platform/appstate';
import type { State } from '@/platform/appstate/types';
import { readCommand } from './command';
import { VoiceActions } from './VoiceActions';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn(), getCurrentRoute: jest.fn() }));
jest.mock('@/platform/appstate', () => ({
  appState: { current: jest.fn(), listen: jest.fn(() => () => undefined) },
}));

/**
 * Sets the state before calling the listeners, so code that reads the current state in response
 * sees the new one.
 */
const comesTo = (state: State) => {
  jest.mocked(appState.current).mockReturnValue(state);
  jest.mocked(appState.listen).mock.calls.forEach(([listener]) => listener(state));
};

const bill = readCommand({ action: 'billPayment', destinations: [{ contact: { title: 'برق', number: '1' } }] });

// Clearing the mocks also forgets the listeners of earlier tests, which comesTo would otherwise
// call. The session is opened anew because some rows lock or end it.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(getCurrentRoute).mockReturnValue('Home');
  jest.mocked(appState.current).mockReturnValue('active');
  session.open('0012345679');
});
afterEach(() => jest.useRealTimers());

// The screen is due after 300 + 3000 + 200 = 3500 ms, so the event at 3000 ms falls within the
// reading time.
test.each([
  ['nothing happens', () => undefined, [['bill', { voiceCommand: bill }]]],
  ['the app is locked', session.lock, []],
  ['the sign-in ends', session.requireSignIn, []],
  ['another page is opened', () => jest.mocked(getCurrentRoute).mockReturnValue('settings'), []],
])('a command whose screen is due while %s', (_, meanwhile, opened) => {
  drawWithStore(<VoiceActions voiceData={bill} />);
  act(() => jest.advanceTimersByTime(3000));
  meanwhile();
  act(() => jest.advanceTimersByTime(10_000));
  expect(jest.mocked(navigate).mock.calls).toEqual(opened);
});

test('a command is followed after the return of a customer who has left the app while reading it', async () => {
  drawWithStore(<VoiceActions voiceData={bill} />);
  act(() => jest.advanceTimersByTime(2000));
  comesTo('background');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(navigate).not.toHaveBeenCalled();

  comesTo('active');
  // The 3000 ms of reading start again on return. Had the wait resumed with the 1300 ms that were
  // left, the screen would have opened by now.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(navigate).not.toHaveBeenCalled();
  // Now 4000 ms have passed since the return, more than the 3200 needed. The single call also
  // shows that the two state changes didn't schedule the step twice.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(jest.mocked(navigate).mock.calls).toEqual([['bill', { voiceCommand: bill }]]);
});

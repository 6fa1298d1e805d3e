import { act } from '@testing-library/react-native';
import { getCurrentRoute, navigate } from '@/core/navigation/navigation';
import { session } from '@/core/session';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { readCommand } from './command';
import { VoiceActions } from './VoiceActions';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn(), getCurrentRoute: jest.fn() }));
jest.mock('@/platform/appstate', () => ({ appState: { current: () => 'active', listen: () => () => undefined } }));

const bill = readCommand({ action: 'billPayment', destinations: [{ contact: { title: 'برق', number: '1' } }] });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(getCurrentRoute).mockReturnValue('Home');
  session.open('0012345679');
});
afterEach(() => jest.useRealTimers());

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

/*
 * Runs the splash screen with fake timers and a `prepare` that answers only when a test says so.
 * That lets the tests stop at exact points: before the answer, during the greeting, and between
 * two attempts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { startSignInAfresh } from '@/core/storage/signIn';
import { prepare, type Problem } from './prepare';
import { SplashScreen } from './SplashScreen';
import type { Facts } from './whereTo';

// Jest lifts these calls above the imports, so the screen already gets the mocks. Empty modules
// are enough for two of them, because no test here opens the password step or puts off an update.
jest.mock('./prepare', () => ({ prepare: jest.fn() }));
jest.mock('../update/optionalDate', () => ({}));
jest.mock('@/features/signin', () => ({}));
jest.mock('@/core/storage/signIn', () => ({ startSignInAfresh: jest.fn(async () => true) }));

const NEW_CUSTOMER: Facts = { today: 5 };
const asked = jest.mocked(prepare);
const navigation = { replace: jest.fn() };
/**
 * The asynchronous variant also lets promises settle between timers, which the screen needs: it
 * awaits the stored sign-in before it navigates.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const open = () => {
  // Holds one resolver for each call of `prepare`. `answer` settles the latest, so after a retry
  // it answers the second attempt.
  const answers: ((answer: Facts | Problem) => void)[] = [];
  asked.mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const { unmount } = drawWithStore(<SplashScreen navigation={navigation} />);
  return { unmount, answer: (answer: Facts | Problem) => act(async () => answers.at(-1)?.(answer)) };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a new customer is greeted, then asked who they are', async () => {
  const { answer } = open();
  await answer(NEW_CUSTOMER);
  // One millisecond short of the greeting's 1700; the next wait completes it.
  await wait(1699);
  expect(startSignInAfresh).not.toHaveBeenCalled();
  await wait(1);
  expect(startSignInAfresh).toHaveBeenCalledTimes(1);
  expect(navigation.replace).toHaveBeenCalledWith('NationalCodeScreen');
});

test.each([
  ['before the answer', 0],
  ['during the greeting', 1000],
])('a start that was left %s forgets nobody and leads nowhere', async (_, time) => {
  // With a time of 0 the first answer arrives only after the unmount. With 1000 the greeting has
  // 700 ms left when the screen goes, and the later answer settles nothing new. The 5000 ms at the
  // end outlast the greeting in both cases.
  const { answer, unmount } = open();
  if (time) await answer(NEW_CUSTOMER);
  await wait(time);
  unmount();
  await answer(NEW_CUSTOMER);
  await wait(5000);
  expect(startSignInAfresh).not.toHaveBeenCalled();
  expect(navigation.replace).not.toHaveBeenCalled();
});

test('a burst of presses tries again once', async () => {
  const { answer } = open();
  await answer('noAnswer');
  const retry = screen.getByLabelText('تلاش مجدد');
  fireEvent.press(retry);
  fireEvent.press(retry);
  // One call from the start and one from the two presses.
  expect(asked).toHaveBeenCalledTimes(2);
  await answer('offline');
  expect(screen.getByText('به اینترنت وصل نیستید.')).toBeTruthy();
});

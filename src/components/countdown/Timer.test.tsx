/*
 * Drives `Timer` and `SecondPassword` under a fake clock and checks the texts on screen and the
 * calls made. The countdown compares `Date.now()` with a deadline, so the tests move the clock
 * together with the timers, or the clock alone to imitate a locked phone. A count shows its full
 * time for one extra second, which is why the expected times seem one second late.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { Timer, type TimerProps } from './Timer';
import { SecondPassword } from './SecondPassword';

const AGAIN = 'ارسال دوباره';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const draw = (props: TimerProps) => {
  // `changed` is laid over the first props, not over the previous change, so a prop left out of it
  // falls back to the value given to `draw`.
  const element = (changed?: TimerProps) => <Timer buttonLable={AGAIN} {...props} {...changed} />;
  const { rerender, unmount } = drawWithStore(element());
  return { change: (changed: TimerProps) => rerender(element(changed)), unmount };
};

test('counts two minutes, tells each second once and then lets the customer ask again', async () => {
  const told: number[] = [];
  const ask = jest.fn();
  draw({ start: true, getCurrentTime: (left) => told.push(left), onPress: ask });
  expect(screen.getByText('02:00')).toBeTruthy();

  await pass(2);
  expect(screen.getByText('01:59')).toBeTruthy();
  await pass(118);
  expect(screen.getByText('00:01')).toBeTruthy();
  expect(screen.queryByText(AGAIN)).toBeNull();

  await pass(10);
  // 120 is told after one second and 0 after 121, which makes 121 calls. The seconds from there up
  // to 130 must add none.
  expect(told).toEqual(Array.from({ length: 121 }, (_, second) => 120 - second));
  fireEvent.press(screen.getByText(AGAIN));
  expect(ask).toHaveBeenCalledTimes(1);
});

test('waits without a start, and every other value of it begins a whole count', async () => {
  const { change } = draw({ start: false, secondsRemaining: 600 });
  expect(screen.getByText(AGAIN)).toBeTruthy();

  change({ start: true });
  await pass(60);
  // After 60 seconds 59 have been counted off, so 541 are left.
  expect(screen.getByText('09:01')).toBeTruthy();
  change({ start: false });
  expect(screen.getByText('10:00')).toBeTruthy();
  await pass(3);
  expect(screen.getByText('09:58')).toBeTruthy();

  // `start` is still false, so the new length doesn't touch the running count, which goes on from
  // 598 to 597.
  change({ start: false, secondsRemaining: 30 });
  await pass(1);
  expect(screen.getByText('09:57')).toBeTruthy();
});

test('time goes on while the phone is locked, also in a count that began later', async () => {
  // The spy is set before drawing, so that it records the listener added when the count begins.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { change } = draw({ start: false });
  change({ start: true });
  const wake = () => act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await pass(10);

  // Time passes, but no timer fires, as on a locked phone.
  jest.setSystemTime(Date.now() + 30_000);
  // 40 of the 121 seconds up to the deadline have passed, so 81 are left.
  await wake();
  expect(screen.getByText('01:21')).toBeTruthy();

  jest.setSystemTime(Date.now() + 200_000);
  await wake();
  expect(screen.getByText(AGAIN)).toBeTruthy();
});

test('a second request waits for the answer to the first', async () => {
  let answer = () => {};
  // The promise stays open until `answer` is called, so the second press falls within the first
  // request.
  const ask = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  draw({ onPress: ask });
  fireEvent.press(screen.getByText(AGAIN));
  fireEvent.press(screen.getByText(AGAIN));
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  fireEvent.press(screen.getByText(AGAIN));
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a dynamic password can be asked for again two minutes after one was sent, at once after a refusal', async () => {
  const ask = 'درخواست رمز پویا';
  const { rerender } = drawWithStore(<SecondPassword loading />);
  expect(screen.queryByText(ask)).toBeNull();
  rerender(<SecondPassword startCounting />);
  expect(screen.getByText('02:00')).toBeTruthy();
  rerender(<SecondPassword loading startCounting />);
  // A bare `Timer` would begin a new count when `start` turns false; here the button has to come
  // back instead.
  rerender(<SecondPassword startCounting={false} />);
  expect(screen.getByText(ask)).toBeTruthy();
});

/*
 * Checks how the main button delays and filters presses: a press takes effect 300 ms later, and a
 * repeat, a pending payment, a failed validation, a disabled button or an unmount can prevent it.
 * Fake timers make those moments exact.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { Button } from './Button';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByText('پرداخت'));
/**
 * The async variant also lets promises settle between timers, and `act` applies the resulting
 * state updates.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// The second press, at 100 ms, restarts the delay: nothing has been paid at 399 ms, and one
// payment is made at 400.
test('a burst of presses pays once, and no further press pays before the first has been dealt with', async () => {
  // Replaced by the promise's `resolve` once `pay` runs, so the test decides when the payment
  // ends.
  let answer = () => {};
  const pay = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  drawWithStore(<Button buttonLabel="پرداخت" onSubmit={pay} />);

  press();
  await wait(100);
  press();
  await wait(299);
  expect(pay).not.toHaveBeenCalled();
  await wait(1);
  expect(pay).toHaveBeenCalledTimes(1);

  // The first payment is still pending, so this press is dropped for good and not queued: after
  // the answer it takes a new press to pay again.
  press();
  await wait(300);
  expect(pay).toHaveBeenCalledTimes(1);

  await act(async () => answer());
  press();
  await wait(300);
  expect(pay).toHaveBeenCalledTimes(2);
});

// The form is valid at each press and changes during the delay, so a check made at the press alone
// would let these payments through.
test('a press counts with what the form holds when it is taken, and not at all once the screen has gone', async () => {
  const pay = jest.fn();
  const form = (valid: boolean) => <Button buttonLabel="پرداخت" onSubmit={pay} checkValidation={() => valid} />;
  const { rerender, unmount } = drawWithStore(form(true));
  press();
  rerender(form(false));
  await wait(300);
  expect(pay).not.toHaveBeenCalled();

  rerender(form(true));
  press();
  rerender(<Button buttonLabel="پرداخت" onSubmit={pay} disabled />);
  await wait(300);
  expect(pay).not.toHaveBeenCalled();

  rerender(form(true));
  press();
  unmount();
  await wait(300);
  expect(pay).not.toHaveBeenCalled();
});

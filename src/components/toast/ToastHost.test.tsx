/*
 * Checks with fake timers that the timer of one toast doesn't take away the next.
 */
import { act, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { showToast } from '@/core/toast';
import { ToastHost } from './ToastHost';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a message that comes as the last one goes is shown for its whole time', async () => {
  drawWithStore(<ToastHost />);
  await act(async () => showToast('خطا'));
  // Everything happens in one act, so the first timer is still set when the second message comes,
  // and fires at 3999 + 1 = 4000 ms. It must leave the newer message alone.
  act(() => {
    jest.advanceTimersByTime(3999);
    showToast('کارت باطل است');
    jest.advanceTimersByTime(1);
  });
  expect(screen.getByText('کارت باطل است')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(4000));
  expect(screen.queryByText('کارت باطل است')).toBeNull();
});

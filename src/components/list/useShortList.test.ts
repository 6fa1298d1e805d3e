/*
 * Checks that `useShortList` asks for a page only after the present rows have been measured and
 * found too short to scroll. Fake timers decide whether its delay ends before or after that
 * measurement.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useShortList } from './useShortList';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['fill the list and are measured late', 2000, 1000, 0],
  ['fill the list and are measured just before the timer ends', 2000, 0, 0],
  ['are too few to scroll', 300, 1000, 1],
])('first rows that %s are judged by their own height, not by the empty list’s', (_, height, lateMs, asks) => {
  const reachEnd = jest.fn();
  const { result, rerender } = renderHook((rows: number[]) => useShortList(rows, reachEnd), { initialProps: [] });
  act(() => {
    result.current.onLayout({ nativeEvent: { layout: { height: 600 } } } as LayoutChangeEvent);
    result.current.onContentSizeChange(360, 600);
  });
  // The last measured height still belongs to zero rows, so a timer that ends now must not ask.
  rerender([1, 2, 3]);
  act(() => jest.advanceTimersByTime(lateMs));
  expect(reachEnd).not.toHaveBeenCalled();

  act(() => {
    result.current.onContentSizeChange(360, height);
    jest.advanceTimersByTime(1000);
  });
  // The new height sets its timer only when the `act` above ends, so time has to pass once more.
  act(() => jest.advanceTimersByTime(1000));
  expect(reachEnd).toHaveBeenCalledTimes(asks);
});

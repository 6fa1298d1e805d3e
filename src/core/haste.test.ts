import type { GestureResponderEvent } from 'react-native';
import { haste } from './haste';

const touch = (pageX: number) => {
  const nativeEvent = { pageX, pageY: 700, timestamp: performance.now() };
  haste.touch({ nativeEvent } as GestureResponderEvent);
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each`
  press                                              | changeAfter | nextAfter | apart  | isHasty  | isBlind
  ${'an impatient second tap'}                       | ${200}      | ${700}    | ${0}   | ${true}  | ${false}
  ${'one on a page that has come late'}              | ${3000}     | ${3200}   | ${20}  | ${true}  | ${true}
  ${'a press on a receipt, after a code was typed'}  | ${5000}     | ${5600}   | ${0}   | ${false} | ${false}
  ${'a press on another button of a page just open'} | ${200}      | ${300}    | ${100} | ${false} | ${false}
`('$press', ({ changeAfter, nextAfter, apart, isHasty, isBlind }) => {
  touch(100);
  jest.advanceTimersByTime(changeAfter);
  haste.change();
  jest.advanceTimersByTime(nextAfter - changeAfter);
  touch(100 + apart);
  expect({ isHasty: haste.isHasty(), isBlind: haste.isBlind() }).toEqual({ isHasty, isBlind });
});

test('the third of three quick taps is impatient too, though long after the first', () => {
  touch(100);
  jest.advanceTimersByTime(350);
  haste.change();
  jest.advanceTimersByTime(300);
  touch(100);
  jest.advanceTimersByTime(650);
  touch(100);
  expect(haste.isHasty()).toBe(true);
});

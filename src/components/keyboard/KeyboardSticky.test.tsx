/*
 * Checks the target of the slide by replacing both ways of measuring and the animation with mocks,
 * so that the outcome depends on which measurement is used.
 */
import { act, render } from '@testing-library/react-native';
import { Animated, DeviceEventEmitter, View } from 'react-native';
import { KeyboardSticky } from './KeyboardSticky';

test('a footer rises to the keyboard although Android measures its window from below the status bar', () => {
  const [top, height, statusBar] = [720, 80, 40];
  const view = View.prototype as View;
  jest.spyOn(view, 'measure').mockImplementation((take) => take(0, 0, 360, height, 0, top));
  jest.spyOn(view, 'measureInWindow').mockImplementation((take) => take(0, top - statusBar, 360, height));
  const timing = jest
    .spyOn(Animated, 'timing')
    .mockReturnValue({ start: jest.fn(), stop: jest.fn(), reset: jest.fn() });
  render(<KeyboardSticky />);
  act(() => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { height: 300, screenY: 500 } }));
  // The footer's lower edge is 720 + 80 = 800, so it moves by 500 - 800 = -300. `measureInWindow`
  // would give 760 and thus -260.
  expect(timing.mock.lastCall?.[1].toValue).toBe(-300);
});

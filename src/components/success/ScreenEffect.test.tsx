/*
 * Checks when ScreenEffect removes itself, by sending the player's finish event by hand instead of
 * waiting for the animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { AnimationData } from '@/theme/animations';
import { ScreenEffect } from './ScreenEffect';

const smile = jest.requireActual<AnimationData>('@/asset/animations/smile.json');
/**
 * `find` throws unless exactly one node matches, so a missing player fails the test here.
 */
const player = () => screen.UNSAFE_root.find((node: { type: unknown }) => String(node.type) === 'LottieAnimationView');
const end = (isCancelled: boolean) => fireEvent(player(), 'animationFinish', { nativeEvent: { isCancelled } });

test('an effect leaves when it has played to its end, unless it is to stay', async () => {
  const { rerender } = render(<ScreenEffect source={smile} />);
  await act(async () => {});
  end(true);
  expect(screen.toJSON()).not.toBeNull();
  end(false);
  expect(screen.toJSON()).toBeNull();
  // The same instance still remembers that it has finished, so `view` alone has to bring the
  // effect back.
  rerender(<ScreenEffect source={smile} view />);
  await act(async () => {});
  end(false);
  expect(screen.toJSON()).not.toBeNull();
});

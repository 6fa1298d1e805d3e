import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Motion } from '@/theme/motion';
import { measureOnScreen } from './measureOnScreen';
import { useKeyboardTop } from './useKeyboardTop';

interface Props {
  /** Moves it further down, by so many points, while the keyboard is closed and while it is open. */
  offset?: { closed?: number; opened?: number };
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Rides on the keyboard: what would lie under it stands right above it. */
export const KeyboardSticky = ({ offset: { closed = 0, opened = 0 } = {}, onLayout, style, children }: Props) => {
  const keyboardTop = useKeyboardTop();
  // Stays in its place while what is inside moves, so it can be measured at any time.
  const place = useRef<View>(null);
  const [shift] = useState(() => new Animated.Value(closed));
  const shifted = useRef(closed);

  useEffect(() => {
    const moveTo = (toValue: number) => {
      if (toValue === shifted.current) return;
      shifted.current = toValue;
      Animated.timing(shift, { toValue, ...Motion.settle }).start();
    };
    if (keyboardTop === undefined) return moveTo(closed);
    measureOnScreen(place.current, (_top, bottom) => moveTo(Math.min(closed, opened + keyboardTop - bottom)));
  }, [keyboardTop, closed, opened, shift]);

  return (
    <View ref={place} onLayout={onLayout} style={style} pointerEvents="box-none">
      <Animated.View style={{ transform: [{ translateY: shift }] }}>{children}</Animated.View>
    </View>
  );
};

import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Motion } from '@/theme/motion';
import { measureOnScreen } from './measureOnScreen';
import { useKeyboardTop } from './useKeyboardTop';

interface Props {
  /** How many points lower the children are: with the keyboard closed, and with it open. */
  offset?: { closed?: number; opened?: number };
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves its children up so that they are directly above the keyboard whenever it would cover them. */
export const KeyboardSticky = ({ offset: { closed = 0, opened = 0 } = {}, onLayout, style, children }: Props) => {
  const keyboardTop = useKeyboardTop();
  // This view doesn't move, only its children do, so it can be measured at any time.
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

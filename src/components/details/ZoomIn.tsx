import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Motion } from '@/theme/motion';

/** Moves its children in from slightly below while they grow to full size. */
export const ZoomIn = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const [way] = useState(() => new Animated.Value(0));
  const still = useReducedMotion();

  useEffect(() => {
    if (still === undefined) return;
    Animated.timing(way, { toValue: 1, ...Motion.arrive, ...(still && { duration: 0 }) }).start();
  }, [way, still]);

  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
  const scale = way.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });
  return (
    <Animated.View style={[style, { opacity: way, transform: [{ translateY }, { scale }] }]}>{children}</Animated.View>
  );
};

import { useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { drivenByPhone } from '@/theme/motion';

const OFFSETS = [10, -10, 10, 0];
const STEP_MS = 100;

/**
 * A horizontal offset that shakes a notice to draw attention. `startShake` is undefined for customers who want no
 * movement.
 */
export function useShake() {
  const [offset] = useState(() => new Animated.Value(0));
  const still = useReducedMotion();
  const steps = () =>
    OFFSETS.map((toValue) => Animated.timing(offset, { toValue, duration: STEP_MS, ...drivenByPhone }));
  return { offset, startShake: still ? undefined : () => Animated.sequence(steps()).start() };
}

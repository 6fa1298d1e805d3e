/*
 * Returns a box that moves in steps from the one shown last to the one passed in, with a render
 * for each step.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Motion } from '@/theme/motion';
import { between, isSameBox, type Box } from './geometry';

/** Animates a box to its new position and size. */
export const useGlide = ({ x, y, width, height }: Box): Box => {
  const [box, setBox] = useState({ x, y, width, height });
  // Holds the box as last drawn, so that a motion interrupted by a new target goes on from there
  // without a jump.
  const shown = useRef(box);
  const isStill = useReducedMotion();

  useEffect(() => {
    const from = shown.current;
    const to = { x, y, width, height };
    if (isSameBox(from, to)) return undefined;
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) => {
      shown.current = between(from, to, value);
      setBox(shown.current);
    });
    const motion = Animated.timing(progress, {
      toValue: 1,
      ...Motion.arrive,
      ...(isStill && { duration: 0 }),
      useNativeDriver: false,
    });
    motion.start();
    // Stops the old motion before the next one starts, so that two of them don't write to the same
    // box.
    return () => motion.stop();
  }, [x, y, width, height, isStill]);

  return box;
};

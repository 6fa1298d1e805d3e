import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { drivenByPhone } from '@/theme/motion';
import type { GlowProps } from './types';

// All placeholders share one animation, so that they change their brightness together. It runs only while one of them
// is mounted.
const light = new Animated.Value(0);
const to = (toValue: number) =>
  Animated.timing(light, { toValue, duration: 800, easing: Easing.inOut(Easing.ease), ...drivenByPhone });
const breathing = Animated.loop(Animated.sequence([to(1), to(0)]));
let drawn = 0;

/** Fills the box around it with a colour that fades in and out. */
export const Glow = ({ color }: GlowProps) => {
  useEffect(() => {
    if (drawn++ === 0) breathing.start();
    return () => {
      if (--drawn === 0) breathing.stop();
    };
  }, []);
  return <Animated.View style={{ flex: 1, backgroundColor: color, opacity: light }} />;
};

import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { drivenByPhone } from '@/theme/motion';

// One clock for all bars, so that a page of them breathes as one; it runs only while there are any.
const light = new Animated.Value(0);
const to = (toValue: number) => Animated.timing(light, { toValue, duration: 800, easing: Easing.inOut(Easing.ease), ...drivenByPhone });
const breathing = Animated.loop(Animated.sequence([to(1), to(0)]));
let bars = 0;

/** Goes from 0 to 1 and back for as long as the caller is drawn. */
export const usePulse = () => {
  useEffect(() => {
    if (bars++ === 0) breathing.start();
    return () => {
      if (--bars === 0) breathing.stop();
    };
  }, []);
  return light;
};

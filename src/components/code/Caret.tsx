/*
 * Draws a thin bar whose opacity jumps between 1 and 0 while it is mounted. The loop and the style
 * share one animated value.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Colors } from '@/theme/colors';
import { drivenByPhone } from '@/theme/motion';

const HALF_BLINK_MS = 500;

/** Blinks where the next digit will stand. */
export const Caret = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // `Easing.step0` jumps to the target at once and holds it, so there is no fading.
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_BLINK_MS, easing: Easing.step0, ...drivenByPhone });
    const blinking = Animated.loop(Animated.sequence([to(1), to(0)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[styles.caret, { opacity }]} />;
};

const styles = StyleSheet.create({
  caret: { width: 1.5, height: 22, borderRadius: 1, backgroundColor: Colors.secondary },
});

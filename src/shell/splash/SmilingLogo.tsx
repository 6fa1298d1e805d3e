import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Colors } from '@/theme/colors';
import { Logo } from '@/theme/icons/first';
import { drivenByPhone } from '@/theme/motion';

// The positions of the two dots in the logo. `end` is the left side, because the app runs from right to left.
const SIDE = 8.9;
const DOTS = [{ end: 111.05 }, { end: 125.45 }] as const;

/** The logo. Its two dots hop once when the app has started. */
export const SmilingLogo = () => {
  const [hops] = useState(() => DOTS.map(() => new Animated.Value(0)));
  const still = useReducedMotion();
  useEffect(() => {
    if (still !== false) return undefined;
    const move = (hop: Animated.Value, toValue: number, easing: (value: number) => number) =>
      Animated.timing(hop, { toValue, duration: 180, easing, ...drivenByPhone });
    const hopping = Animated.stagger(
      140,
      hops.map((hop) =>
        Animated.sequence([move(hop, -7, Easing.out(Easing.quad)), move(hop, 0, Easing.in(Easing.quad))]),
      ),
    );
    const timer = setTimeout(() => hopping.start(), 500);
    return () => {
      clearTimeout(timer);
      hopping.stop();
    };
  }, [hops, still]);

  return (
    <View>
      <Logo fill={Colors.light} stroke="transparent" />
      {DOTS.map((place, index) => (
        <Animated.View
          key={place.end}
          style={[styles.dot, place, { transform: [{ translateY: hops[index] ?? 0 }, { rotate: '45deg' }] }]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 8.1 - SIDE / 2,
    width: SIDE,
    height: SIDE,
    borderRadius: 1.5,
    backgroundColor: Colors.light,
  },
});

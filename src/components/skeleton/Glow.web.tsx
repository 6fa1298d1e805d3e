import { StyleSheet, View } from 'react-native';
import type { GlowProps } from './types';

/** The browser moves it by itself: redrawing every bar for every frame would keep back what they wait for. */
export const Glow = ({ color }: GlowProps) => <View style={[styles.glow, { backgroundColor: color }]} />;

const breathing: object = {
  animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
  animationDuration: '800ms',
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ glow: { flex: 1, ...breathing } });

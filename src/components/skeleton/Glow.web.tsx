import { StyleSheet, View } from 'react-native';
import type { GlowProps } from './types';

/** A CSS animation: rendering every placeholder in JavaScript for every frame would slow down the loading itself. */
export const Glow = ({ color }: GlowProps) => <View style={[styles.glow, { backgroundColor: color }]} />;

const breathing: object = {
  animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
  animationDuration: '800ms',
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ glow: { flex: 1, ...breathing } });

import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Lottie } from '@/components';
import { useElapsed } from '@/core/hooks/useElapsed';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Animations } from '@/theme/animations';
import { useTileWidth } from '../../tile/useTileWidth';

/** `shift` is relative to the tile's width. */
const GUSTS = [
  { shift: 0, scale: 2 },
  { shift: -0.5, scale: 1.5 },
  { shift: 0.5, scale: 1.2 },
];

/** The animation waits, so that it doesn't delay Home's balances and the customer's first press. */
const CALM_MS = 2000;

/** An endless animation would use a fifth of a browser's main thread. */
const ROUNDS = 3;

/**
 * The wind that blows over the gift, a few times whenever Home is opened. `Lottie` loads the player and the file
 * itself.
 */
export const Wind = () => {
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  return isFocused && isStill === false && <Gusts />;
};

const Gusts = () => {
  const width = useTileWidth();
  const hasBegun = useElapsed(CALM_MS);
  const [round, setRound] = useState(0);

  if (!hasBegun || round >= ROUNDS) return null;
  return GUSTS.map(({ shift, scale }) => (
    <Lottie
      key={`${round} ${scale}`}
      source={Animations.wind}
      autoPlay
      onAnimationFinish={() => setRound(round + 1)}
      lottieStyle={styles.whole}
      style={[styles.gust, { transform: [{ rotate: '270deg' }, { translateY: shift * width }, { scale }] }]}
    />
  ));
};

const styles = StyleSheet.create({
  gust: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  whole: { width: '100%', height: '100%' },
});

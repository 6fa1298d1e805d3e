import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Lottie } from '@/components';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Animations } from '@/theme/animations';
import { useTileWidth } from '../../tile/useTileWidth';

/** `shift` is in widths of the tile. */
const GUSTS = [
  { shift: 0, scale: 2 },
  { shift: -0.5, scale: 1.5 },
  { shift: 0.5, scale: 1.2 },
];

/** Home's balances and the customer's first press come before an ornament. */
const CALM_MS = 2000;

/** Blowing without end would keep a fifth of a browser's main thread busy. */
const ROUNDS = 3;

/** Blows for a while each time Home comes to the front. `Lottie` loads the player and the file itself. */
export const Wind = () => {
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  return isFocused && isStill === false && <Gusts />;
};

const Gusts = () => {
  const width = useTileWidth();
  const [isCalm, setCalm] = useState(true);
  const [round, setRound] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setCalm(false), CALM_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isCalm || round >= ROUNDS) return null;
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

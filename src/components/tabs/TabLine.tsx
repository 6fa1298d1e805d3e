import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Colors } from '@/theme/colors';
import { drivenByPhone } from '@/theme/motion';
import { ROUND } from '@/theme/sizes';

interface Props {
  /** The index of the selected tab, counted from the right edge. */
  index: number;
  count: number;
  /** Needed if the tab bar is narrower than the window. */
  rowWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** The line under the selected tab. It moves there with a spring animation. */
export const TabLine = ({ index, count, rowWidth, style }: Props) => {
  const windowWidth = useWindowDimensions().width;
  const width = (rowWidth ?? windowWidth) / count;
  const [place] = useState(() => new Animated.Value(index));
  const still = useReducedMotion();

  useEffect(() => {
    if (still) place.setValue(index);
    else Animated.spring(place, { toValue: index, velocity: 10, speed: 20, bounciness: 2, ...drivenByPhone }).start();
  }, [place, index, still]);

  return (
    <Animated.View
      style={[styles.line, { width, transform: [{ translateX: Animated.multiply(place, -width) }] }, style]}
    />
  );
};

const styles = StyleSheet.create({
  line: { position: 'absolute', start: 0, height: 2, borderRadius: ROUND.medium, backgroundColor: Colors.primary },
});

import { Animated, Pressable, StyleSheet } from 'react-native';
import { Blur } from '@/components/dialog/Blur';
import { haste } from '@/core/haste';

interface Props {
  /** From 0, when the sheet is closed, to 1. */
  strength: Animated.AnimatedInterpolation<number>;
  opacity: number;
  blurred: boolean;
  onPress?: () => void;
}

/** Darkens or blurs the page behind a sheet. Hidden from screen readers, which close the sheet by its own controls. */
export const Backdrop = ({ strength, opacity, blurred, onPress }: Props) => (
  <Pressable
    {...{ dataSet: { press: 'backdrop' } }}
    aria-hidden
    focusable={false}
    tabIndex={-1}
    onPress={blurred ? undefined : () => void (haste.isBlind() || onPress?.())}
    style={styles.layer}
    testID="sheet-backdrop"
  >
    <Animated.View style={[styles.layer, { opacity: strength }]}>
      {blurred ? <Blur tint="dark" /> : <Animated.View style={[styles.layer, styles.dark, { opacity }]} />}
    </Animated.View>
  </Pressable>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  dark: { backgroundColor: '#000' },
});

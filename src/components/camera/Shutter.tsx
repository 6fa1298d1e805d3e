/*
 * Draws a ring as large as the caller asks, with a filled shape centred in it, and hands each
 * press to `onPress`. It keeps no state: whether a recording is running comes in through `stops`.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';

interface Props {
  size: number;
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Shows a square in place of the disc, because the next press stops the recording. */
  stops?: boolean;
}

/**
 * The gap between the ring's border and the disc.
 */
const RING = 6;

/** The round red button of a camera. */
export const Shutter = ({ size, label, onPress, disabled = false, stops = false }: Props) => {
  // The last 2 are the ring's border, 1 wide on both sides. A size of 84 gives 84 - 12 - 2 = 70
  // for the disc, and 35 for the square.
  const disc = size - 2 * RING - 2;
  const face = stops
    ? { width: disc / 2, height: disc / 2, borderRadius: 6 }
    : { width: disc, height: disc, borderRadius: disc / 2 };
  const color = disabled ? Colors.shadow : Colors.danger;
  return (
    <Press
      onPress={onPress}
      disabled={disabled}
      aria-label={label}
      style={[
        styles.ring,
        { width: size, height: size, borderRadius: size / 2, borderColor: color },
        disabled && styles.disabled,
      ]}
    >
      <View style={[face, { backgroundColor: color }]} />
    </Press>
  );
};

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  disabled: { opacity: 0.5 },
});

/*
 * Draws the tick permanently and hides it under a veil in the unticked colour. Only the veil's
 * opacity is animated: 0 reveals the tick, 1 covers it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Colors } from '@/theme/colors';
import { Motion } from '@/theme/motion';

interface Props {
  checked: boolean;
  round: boolean;
  size: number;
  fillColor: string;
  unfillColor: string;
  iconStyle?: StyleProp<ViewStyle>;
  innerIconStyle?: StyleProp<ViewStyle>;
}

/** The box of a checkbox or radio button, whose tick fades in and out. */
export const CheckMark = ({ checked, round, size, fillColor, unfillColor, iconStyle, innerIconStyle }: Props) => {
  // Created once and kept across renders. Starting at the value that matches `checked` means a box
  // that mounts ticked doesn't fade in.
  const [veil] = useState(() => new Animated.Value(checked ? 0 : 1));
  useEffect(() => {
    const change = Animated.timing(veil, { toValue: checked ? 0 : 1, ...Motion.fade });
    change.start();
    // Stops a fade that is still running when `checked` flips or the box unmounts, so two
    // animations never drive the same value.
    return () => change.stop();
  }, [checked, veil]);

  const shape = { width: size, height: size, borderRadius: round ? size / 2 : size / 3 };
  return (
    <View style={[styles.box, shape, { backgroundColor: fillColor }, iconStyle, innerIconStyle]}>
      <Svg name="Checked" size={size * 0.75} color={Colors.light} />
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: unfillColor, opacity: veil }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});

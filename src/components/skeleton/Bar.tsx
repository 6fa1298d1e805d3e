/*
 * Draws a box, hidden from screen readers, in which a glow fades in and out over the base colour.
 * `overflow` clips the glow to the rounded corners, and `style` comes last, so it overrides the
 * other values.
 */
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';
import { Glow } from './Glow';

interface Props {
  width: DimensionValue;
  height: number;
  radius?: number;
  color?: string;
  highlight?: string;
  style?: StyleProp<ViewStyle>;
}

/** A grey placeholder, as large as the content that is loading. */
export const Bar = ({
  width,
  height,
  radius = ROUND.medium,
  color = Colors.background,
  highlight = Colors.shadow,
  style,
}: Props) => (
  <View
    aria-hidden
    style={[{ width, height, borderRadius: radius, backgroundColor: color, overflow: 'hidden' }, style]}
  >
    <Glow color={highlight} />
  </View>
);

import { Animated, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';
import { usePulse } from './pulse';

interface Props {
  width: DimensionValue;
  height: number;
  radius?: number;
  color?: string;
  highlight?: string;
  style?: StyleProp<ViewStyle>;
}

/** A grey shape in the place of something that is on its way, as large as what comes. */
export const Bar = ({ width, height, radius = ROUND.medium, color = Colors.background, highlight = Colors.shadow, style }: Props) => {
  const opacity = usePulse();
  return (
    <View aria-hidden style={[{ width, height, borderRadius: radius, backgroundColor: color, overflow: 'hidden' }, style]}>
      <Animated.View style={{ flex: 1, backgroundColor: highlight, opacity }} />
    </View>
  );
};

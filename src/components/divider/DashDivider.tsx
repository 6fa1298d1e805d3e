import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

/** A dashed line across its box. */
export const DashDivider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.box, style]}>
    <Svg width="100%" height="1">
      {/* Longer than any screen; the box cuts it. */}
      <Path d="M0 .5H2000" stroke={Colors.shadow} strokeWidth={1} strokeDasharray="3 3" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  box: { height: 1, overflow: 'hidden' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** At the right edge of the screen: the back button. */
  start?: ReactNode;
  /** At the left edge of the screen: the close button and other actions. */
  end?: ReactNode;
  /** The space reserved for an `end` of several icons. */
  endWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The row of every title bar. Its middle stays centred, whatever is at the ends. */
export const BarRow = ({ start, end, endWidth, style, children }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.side}>{start}</View>
    <View style={styles.centre}>{children}</View>
    <View style={[styles.side, styles.end, { minWidth: endWidth }]}>{end}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end', gap: SPACE_AROUND.medium },
  centre: { flex: 3, alignItems: 'center' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ARROW_BACK, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** At the right edge of the screen: the back button. */
  start?: ReactNode;
  /** At the left edge of the screen: the close button and other actions. */
  end?: ReactNode;
  /** The width of an `end` of several icons, which a long title must not cover. */
  endWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ONE_ICON = ARROW_BACK + SPACE_AROUND.xSmall;

/**
 * The row of every title bar. Its middle stays centred, whatever is at the ends, and takes all the space that they
 * leave.
 */
export const BarRow = ({ start, end, endWidth: minWidth = ONE_ICON, style, children }: Props) => (
  <View style={[styles.row, style]}>
    <View style={[styles.side, { minWidth }]}>{start}</View>
    <View style={styles.centre}>{children}</View>
    <View style={[styles.side, styles.end, { minWidth }]}>{end}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end', gap: SPACE_AROUND.medium },
  // Without a title it would have no width, and phones make a view without width as tall as they can.
  centre: { flexShrink: 1, minWidth: 1, alignItems: 'center' },
});

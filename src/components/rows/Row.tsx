import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface RowProps {
  /** An icon, a logo, a portrait. */
  icon?: ReactNode;
  /** Lines of text, one under the other. */
  children: ReactNode;
  /** Behind the lines, at the row's end. */
  end?: ReactNode;
  /** The same, pressed apart from the row. */
  controls?: ReactNode;
  /** Of the width, where `end` has a share too. */
  linesShare?: number;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** Why it lies under a veil, for readers of the screen. It can still be pressed. */
  veil?: string;
  /** Stands in a card that has its own space at the start and between its rows. */
  flush?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What the rows of all lists and menus are made of. */
export const Row = ({
  icon,
  children,
  end,
  controls,
  linesShare = 1,
  onPress,
  onLongPress,
  disabled,
  veil,
  flush = false,
  style,
  testID,
}: RowProps) => {
  const look = [styles.row, flush ? styles.flush : styles.padded];
  const contents = (
    <>
      {icon}
      <View style={{ flex: linesShare }}>{children}</View>
      {end}
      {!!veil && <View role="img" aria-label={veil} style={Common.disabled} />}
    </>
  );
  const outer = controls ? styles.beside : style;
  const row = onPress ? (
    <Press onPress={onPress} onLongPress={onLongPress} disabled={disabled} testID={testID} style={[look, outer]}>
      {contents}
    </Press>
  ) : (
    <View style={[look, outer]}>{contents}</View>
  );
  if (!controls) return row;
  return (
    <View style={[styles.withControls, style]}>
      {row}
      {controls}
    </View>
  );
};

interface LineProps {
  children?: ReactNode;
  /** What stands at the other end of the line. */
  end?: ReactNode;
  /** What has no room beside the beginning moves below it. Without this the beginning is cut. */
  wraps?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One line of a row. Whatever the sizes of its texts, they stand on one baseline. */
export const Line = ({ children, end, wraps = false, style }: LineProps) => (
  <View style={[styles.line, wraps && styles.wraps, style]}>
    <View style={[styles.start, !wraps && styles.shrinks]}>{children}</View>
    {end !== undefined && <View style={styles.end}>{end}</View>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium },
  padded: {
    backgroundColor: Colors.light,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingVertical: INNER_CARD_SPACE.medium,
  },
  // It reaches into the card's own space, so that the ring around a row with the keyboard's focus clears its text.
  flush: {
    marginStart: -INNER_CARD_SPACE.large,
    marginVertical: -INNER_CARD_SPACE.xSmall,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingVertical: INNER_CARD_SPACE.xSmall,
  },
  withControls: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    paddingEnd: INNER_CARD_SPACE.large,
    backgroundColor: Colors.light,
  },
  beside: { flex: 1, paddingEnd: 0 },
  line: { flexDirection: 'row', alignItems: 'baseline', columnGap: INNER_CARD_SPACE.xSmall },
  wraps: { flexWrap: 'wrap' },
  start: { flexDirection: 'row', alignItems: 'baseline' },
  shrinks: { flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'baseline', marginStart: 'auto' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press, type PressProps } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface RowProps extends Pick<PressProps, 'onPress' | 'onLongPress' | 'final' | 'disabled' | 'testID'> {
  /** Shown at the row's start: an icon, a logo, a portrait. */
  icon?: ReactNode;
  /** Lines of text, one under the other. */
  children: ReactNode;
  /** Shown at the row's end, after the text. */
  end?: ReactNode;
  /** Controls at the row's end. A press on them isn't a press on the row. */
  controls?: ReactNode;
  /** The flex value of the text, if `end` has one too. */
  linesShare?: number;
  /** Shows the row paler. The text says why, for screen readers. The row can still be pressed. */
  veil?: string;
  /** True in a card that already has a padding at its start and space between its rows. */
  flush?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The basis of the rows in all lists and menus. */
export const Row = ({
  icon,
  children,
  end,
  controls,
  linesShare = 1,
  veil,
  flush = false,
  style,
  ...press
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
  const row = press.onPress ? (
    <Press {...press} style={[look, outer]}>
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
  /** Shown at the other end of the line. */
  end?: ReactNode;
  /** Moves `end` to the next line if there isn't enough space. Otherwise the beginning of the line gets narrower. */
  wraps?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One line of a row. Its texts are aligned to one baseline, whatever their sizes. */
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
  // Extends the row into the card's padding, so that the focus ring doesn't touch the text.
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

/*
 * Draws a card with a header bar and four placeholder rows, announced to screen readers as one
 * progress indicator with a single label.
 */
import { StyleSheet, View } from 'react-native';
import { MyTransactionsSkeleton } from '@/components/rows/RowSkeletons';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { FlatListHeaderSkeleton } from './FlatListHeaderSkeleton';

/**
 * The names serve only as keys; their number sets how many rows are drawn.
 */
const ROWS = ['first', 'second', 'third', 'fourth'];

interface Props {
  /** True inside a list, which has its own margins. */
  inList?: boolean;
}

/** A placeholder for transactions under their days. */
export const DaySkeleton = ({ inList = false }: Props) => (
  <View role="progressbar" accessible aria-label="لطفا صبر کنید" style={[styles.card, !inList && styles.inset]}>
    <FlatListHeaderSkeleton style={styles.day} />
    {ROWS.map((row) => (
      <MyTransactionsSkeleton key={row} />
    ))}
  </View>
);

/**
 * `day` cancels the margins with which the header skeleton fits a padded card, as this card has no
 * padding. `overflow` clips the bar and rows to the round corners.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: SPACE_AROUND.medium,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
    overflow: 'hidden',
  },
  inset: { marginHorizontal: SPACE_AROUND.medium },
  day: { marginStart: 0, marginBottom: 0 },
});

/*
 * Draws a bar with two grey blocks at its ends, in the place of a title and an icon. The caller's
 * style comes last, so it can undo the margins meant for a padded card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Bar } from '@/components/skeleton/Bar';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE, ROUND, SKELETON_TEXT_WIDTH, SPACE_AROUND } from '@/theme/sizes';

/** A placeholder for a card's title while its list is loading. */
export const FlatListHeaderSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.bar, style]}>
    <Bar width={SKELETON_TEXT_WIDTH.small} height={16} />
    <Bar width={24} height={16} />
  </View>
);

/**
 * The negative start margin pulls the bar over the card's padding to its edge; the height equals
 * the least height of the real header.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: SPACE_AROUND.medium,
    marginStart: -SPACE_AROUND.medium,
    marginBottom: INNER_CARD_SPACE.medium,
    backgroundColor: Colors.headerList,
    borderTopStartRadius: ROUND.medium,
    borderTopEndRadius: ROUND.medium,
  },
});

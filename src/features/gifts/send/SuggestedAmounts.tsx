/*
 * Lays out the suggested amounts as wrapping tiles that act as a group of radio buttons. It keeps
 * no state: the parent passes the chosen amount in, and a press only reports the tile's number
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Press } from '@/components';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  amounts: readonly number[];
  /** A number if it was chosen here. A typed amount is a string, so it selects no tile. */
  chosen: string | number;
  /**
   * Passes the number on unchanged; the parent must store it as a number for the tile to be
   * marked.
   */
  onPress: (amount: number) => void;
}

/**
 * The key is the position, because equal amounts would clash as keys. In [500000, 1000000,
 * 500000], choosing the first tile marks the third as well.
 */
export const SuggestedAmounts = ({ amounts, chosen, onPress }: Props) => (
  <View role="radiogroup" style={styles.tiles}>
    {amounts.map((amount, position) => (
      <Press
        key={position}
        role="radio"
        aria-checked={amount === chosen}
        onPress={() => onPress(amount)}
        style={[styles.tile, amount === chosen && styles.marked]}
      >
        <CustomText textMessage={wordifyRialsInTomans(amount)} fontSize={FontSize.xSmall} centred />
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: INNER_CARD_SPACE.xSmall },
  tile: {
    width: '49%',
    minHeight: 44,
    justifyContent: 'center',
    padding: INNER_CARD_SPACE.xxSmall,
    borderWidth: 1,
    borderRadius: ROUND.small,
    borderColor: Colors.shadow,
  },
  marked: { borderColor: Colors.button, backgroundColor: Colors.headerList },
});

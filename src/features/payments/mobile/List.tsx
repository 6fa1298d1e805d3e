import { StyleSheet, View } from 'react-native';
import { CustomText, FlatList, MoneyUnit, Press } from '@/components';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface PricedRow {
  id: Id;
  title: string;
  subtitle?: string;
  /** Rials. */
  amount: string;
}

interface Props {
  data?: readonly PricedRow[];
  onPress?: (row: PricedRow) => void;
}

const Row = ({ item }: { item: PricedRow & { choose: () => void } }) => (
  <Press onPress={item.choose} style={styles.row}>
    <View style={styles.words}>
      <CustomText textMessage={item.title} color={Colors.lightDark} fontSize={FontSize.small} />
      {!!item.subtitle && (
        <CustomText textMessage={item.subtitle} color={Colors.lightDark} fontSize={FontSize.xSmall} />
      )}
    </View>
    <MoneyUnit money={item.amount} />
  </Press>
);

/** A list of things to buy, with their prices. */
export const List = ({ data, onPress }: Props) => (
  <FlatList.CommonList
    data={data?.map((row) => ({ ...row, choose: () => onPress?.(row) }))}
    itemTemplate={Row}
    left={0}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.small,
    minHeight: 56,
    paddingVertical: INNER_CARD_SPACE.xSmall,
    paddingEnd: INNER_CARD_SPACE.large,
  },
  words: { flex: 1 },
});

import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonListSkeleton, FlatList, FlatListHeader, FlatListItems } from '@/components';
import type { Card } from '@/core/types/card';
import type { ListPair } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** Undefined while they are loading. */
  cards?: ListPair<Card>;
  onPress: (card: Card) => void;
}

const OnPress = createContext<Props['onPress'] | undefined>(undefined);

const rowOf = (look: { fontFamily: string; cardFontFamily: string; fontSize: number; balanceColor: string }) =>
  function CardRow({ item }: { item: Card }) {
    const onPress = useContext(OnPress);
    return <FlatListItems.MyCards item={item} onCardPress={() => onPress?.(item)} {...look} />;
  };

const Favourite = rowOf({
  fontFamily: VazirFont.medium,
  cardFontFamily: IranSans.demiBold,
  fontSize: FontSize.medium,
  balanceColor: Colors.primary,
});

const Other = rowOf({
  fontFamily: VazirFont.thin,
  cardFontFamily: IranSans.regular,
  fontSize: FontSize.small,
  balanceColor: Colors.dark,
});

/** The customer's cards to choose from: the favourites, then the others. */
export const CardList = ({ cards, onPress }: Props) => (
  <View style={styles.groups}>
    {cards ? (
      <OnPress value={onPress}>
        <FlatList.CommonList
          data={cards.favoriteItems}
          itemTemplate={Favourite}
          ListHeaderComponent={<FlatListHeader title="کارت‌های منتخب" />}
        />
        <FlatList.CommonList
          data={cards.otherItems}
          itemTemplate={Other}
          ListHeaderComponent={<FlatListHeader title="سایر کارت‌ها" />}
        />
      </OnPress>
    ) : (
      <>
        <CommonListSkeleton rows={2} itemTemplate={FlatListItems.MyCardsSkeleton} />
        <CommonListSkeleton rows={1} itemTemplate={FlatListItems.MyCardsSkeleton} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  groups: { gap: SPACE_AROUND.large },
});

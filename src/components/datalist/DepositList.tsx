/*
 * Shows two lists of deposits in one scroll view, or skeletons until the deposits arrive. The row
 * components are created once, outside the render, and read the press handler and the `final` flag
 * from a context. A press thus travels from `MyDeposit` through the context to the caller's
 * `onPress`.
 */
import { createContext, useContext } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CommonList } from '@/components/list/CommonList';
import { CommonListSkeleton } from '@/components/list/CommonListSkeleton';
import { FlatListHeader } from '@/components/list/FlatListHeader';
import { DEPOSIT_LOOKS, MyDeposit } from '@/components/rows/MyDeposit';
import { MyDepositSkeleton } from '@/components/rows/RowSkeletons';
import type { ListPair, NotLoaded } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** An empty object while the deposits are loading. */
  deposits?: Partial<ListPair<Deposit>> | NotLoaded;
  /**
   * May be left out; a press on a row then does nothing.
   */
  onPress?: (accountNumber: string, deposit: Deposit) => void;
  /** The choice itself pays or saves: see `Press`. */
  final?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * Carries the caller's props past `CommonList` to the rows. Building row components inside
 * `DepositList` to capture these props would give them a new identity on each render, and React
 * would remount every row.
 */
const Choice = createContext<Pick<Props, 'onPress' | 'final'>>({});

/**
 * Makes a row component with a fixed look. Call it at module level only, so that the component
 * stays the same between renders.
 */
const rowOf = (look: keyof typeof DEPOSIT_LOOKS) =>
  function DepositRow({ item }: { item: Deposit }) {
    const { onPress, final } = useContext(Choice);
    return (
      <MyDeposit
        item={item}
        final={final}
        onDepositPress={(accountNumber, deposit) => onPress?.(accountNumber, deposit)}
        {...DEPOSIT_LOOKS[look]}
      />
    );
  };
const Favourite = rowOf('favourite');
const Other = rowOf('other');

/** The customer's deposits to choose from: the favourites, then the others. */
export const DepositList = ({ deposits = {}, onPress, final, style, contentStyle }: Props) => {
  // An array stands for deposits that aren't loaded and is treated like an empty object, so both
  // lists are undefined.
  const { favoriteItems, otherItems } = Array.isArray(deposits) ? {} : deposits;
  // An empty array is truthy and counts as loaded. One list is enough to end the loading state for
  // both.
  const loading = !favoriteItems && !otherItems;
  return (
    <Choice value={{ onPress, final }}>
      <ScrollView style={style} contentContainerStyle={[styles.blocks, contentStyle]}>
        {loading ? (
          <CommonListSkeleton rows={2} itemTemplate={MyDepositSkeleton} left={0} />
        ) : (
          <CommonList
            data={favoriteItems}
            itemTemplate={Favourite}
            ListHeaderComponent={<FlatListHeader title="سپرده‌های منتخب" />}
            left={0}
          />
        )}
        {loading ? (
          <CommonListSkeleton rows={1} itemTemplate={MyDepositSkeleton} left={0} />
        ) : (
          <CommonList
            data={otherItems}
            itemTemplate={Other}
            ListHeaderComponent={<FlatListHeader title="سایر سپرده‌ها" />}
            left={0}
          />
        )}
      </ScrollView>
    </Choice>
  );
};

const styles = StyleSheet.create({
  blocks: { gap: SPACE_AROUND.large },
});

/*
 * Renders an array as a card with a line between the rows, refreshing and loading of further
 * pages. The list's own end event and the check for too few rows both call the one function from
 * `useEndOfList`, so they share its record of a page that is loading. The remaining props are
 * spread before the fixed ones, which therefore win.
 */
import { useMemo, type ComponentType, type ReactElement } from 'react';
import { FlatList, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Divider } from '@/components/divider/Divider';
import { RefreshControl } from '@/components/refresh/RefreshControl';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { ListPart } from './drawPart';
import { keysById } from './keys';
import { tuning } from './tuning';
import { NEAR_END, useEndOfList } from './useEndOfList';
import { useShortList } from './useShortList';

interface Props<Row> {
  data?: readonly Row[];
  renderItem: (info: { item: Row; index: number }) => ReactElement | null;
  /** Rendered between the rows, in place of a line. */
  ItemSeparatorComponent?: ComponentType;
  /**
   * Shifts only the default line; it has no effect with an `ItemSeparatorComponent`.
   */
  left?: number;
  dividerStyle?: StyleProp<ViewStyle>;
  ListHeaderComponent?: ListPart;
  ListEmptyComponent?: ListPart;
  numColumns?: number;
  /** False for a list on a page that scrolls. */
  scrollEnabled?: boolean;
  /** Called when the next page is needed: pass `loadMore` of `usePages`. */
  onEndReached?: () => unknown;
  /**
   * While true, reaching the end is only remembered, and the next page is requested once this
   * turns false.
   */
  refreshing?: boolean;
  onRefresh?: () => void;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * One shared array, so that missing `data` keeps its identity between renders and the keys aren't
 * computed again.
 */
const NONE: readonly never[] = [];

/** A scrolling card, only as high as its rows. It never stands inside a scroll view, where it would render all rows. */
export const SimpleList = <Row extends object>({
  data = NONE,
  ItemSeparatorComponent,
  left = SPACE_AROUND.large,
  dividerStyle,
  onEndReached,
  refreshing = false,
  onRefresh,
  backgroundColor = Colors.light,
  style,
  contentContainerStyle,
  ...others
}: Props<Row>) => {
  // Rows with the ids 7, 7 and 8 get the keys "7", "7#1" and "8".
  const keys = useMemo(() => keysById(data), [data]);
  // A new function would be a new component type to React, which would then mount each line again.
  // So `dividerStyle` should keep its identity between renders.
  const Line = useMemo(() => () => <Divider left={left} style={dividerStyle} />, [left, dividerStyle]);
  const reachEnd = useEndOfList(data, refreshing, onEndReached);
  const whileShort = useShortList(data, onEndReached && reachEnd);
  return (
    <FlatList
      {...tuning}
      {...others}
      data={data}
      keyExtractor={(_, index) => keys[index] ?? String(index)}
      ItemSeparatorComponent={ItemSeparatorComponent ?? Line}
      {...whileShort}
      onEndReached={reachEnd}
      onEndReachedThreshold={NEAR_END}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
      style={[styles.list, { backgroundColor }, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
};

const styles = StyleSheet.create({
  list: { ...Common.shadow, flexGrow: 0, borderRadius: ROUND.medium, paddingBottom: SPACE_AROUND.medium },
  content: { borderRadius: ROUND.medium, overflow: 'hidden' },
});

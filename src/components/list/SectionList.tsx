import { NavigationContext } from '@react-navigation/native';
import { memo, useContext, useEffect, useMemo, useRef, type ReactElement } from 'react';
import {
  Animated,
  FlatList,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Divider } from '@/components/divider/Divider';
import { RefreshControl } from '@/components/refresh/RefreshControl';
import { os } from '@/platform/os';
import { Colors } from '@/theme/colors';
import { FIXED_DEPOSIT_FOOTER, ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { ListPart } from './drawPart';
import { flatten, keyFromFields, type Entry, type RowKey, type Section } from './sections';
import { tuning } from './tuning';
import { NEAR_END, useEndOfList } from './useEndOfList';
import { useHeights } from './useHeights';
import { useShortList } from './useShortList';

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export interface SectionListProps<Row> {
  data: readonly Section<Row>[];
  /** Rows are rendered again only when `data` or `contacts` change, always by the newest function. */
  renderItem: (info: { item: Row; index: number; section: Section<Row> }) => ReactElement | null;
  renderSectionHeader?: (info: { section: Section<Row> }) => ReactElement | null;
  /** Keeps the header of the current section at the top. */
  stickySectionHeadersEnabled?: boolean;
  ListHeaderComponent?: ListPart;
  ListEmptyComponent?: ListPart;
  ListFooterComponent?: ListPart;
  /** Where the lines between the rows begin. */
  left?: number;
  /** "receiptReference-id": the two fields whose values identify a row. */
  customkey?: string;
  keyExtractor?: RowKey<Row>;
  /** True for a list in a sheet, which belongs to no screen. */
  modal?: boolean;
  /** Scrolls to the top whenever the customer comes back to the screen. */
  hasScrollToTop?: boolean;
  bounces?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  contacts?: unknown;
  onScroll?: ScrollListener;
  /** Called when the next page is needed. Return the promise of its loading, so that the page isn't requested twice. */
  onEndReached?: () => unknown;
  /** On phones only: browsers have no such event. To load the next page, use `onEndReached`. */
  onMomentumScrollEnd?: ScrollListener;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** The height of what covers the top of the list. */
  topSpace?: number;
}

type RowProps<Row> = Pick<SectionListProps<Row>, 'renderItem' | 'left' | 'contacts'> & {
  entry: Entry<Row> & { kind: 'row' };
};

const PlainRow = <Row,>({ entry: { row, index, section, isLast }, renderItem, left }: RowProps<Row>) => (
  <View style={[styles.row, isLast && styles.last]}>
    {renderItem({ item: row, index, section })}
    {!isLast && <Divider left={left} />}
  </View>
);

// Rows aren't rendered again when only the screen around them is.
const MemoRow = memo(
  PlainRow,
  (before, after) => before.entry === after.entry && before.contacts === after.contacts && before.left === after.left,
) as typeof PlainRow;

// A list whose scroll events can drive an animation natively, without JavaScript. React Native's own
// `Animated.FlatList` has a type that doesn't fit these rows.
const ScrollingList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

const byPosition = (_: unknown, index: number) => String(index);

/**
 * A list of up to thousands of rows in sections, each of them a card below a header. It renders only the rows near the
 * visible ones.
 */
export const SectionList = <Row extends object>({
  data,
  renderItem,
  renderSectionHeader,
  stickySectionHeadersEnabled = os === 'ios',
  ListHeaderComponent,
  left = SPACE_AROUND.xLarge,
  customkey,
  keyExtractor,
  modal = false,
  hasScrollToTop = false,
  style,
  contentContainerStyle,
  contacts,
  onEndReached,
  refreshing = false,
  onRefresh,
  topSpace = 0,
  ...others
}: SectionListProps<Row>) => {
  const list = useRef<FlatList<Entry<Row>>>(null);
  const entries = useMemo(
    () => flatten(data, keyExtractor ?? (customkey ? keyFromFields<Row>(customkey) : byPosition)),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a row's key stays; the function is new at each render
    [data, customkey],
  );
  const headers = useMemo(() => {
    const above = ListHeaderComponent ? 1 : 0;
    return entries.flatMap(({ kind }, index) => (kind === 'header' ? [index + above] : []));
  }, [entries, ListHeaderComponent]);
  const heights = useHeights<Row>();
  const reachEnd = useEndOfList(data, refreshing, onEndReached);
  const whileShort = useShortList(data, onEndReached && reachEnd);

  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (modal || !hasScrollToTop) return undefined;
    return navigation?.addListener('focus', () => list.current?.scrollToOffset({ offset: 0, animated: false }));
  }, [navigation, modal, hasScrollToTop]);

  const draw = ({ item: entry }: { item: Entry<Row> }) => {
    if (entry.kind === 'row') return <MemoRow entry={entry} renderItem={renderItem} left={left} contacts={contacts} />;
    return renderSectionHeader?.({ section: entry.section }) ?? null;
  };

  return (
    <ScrollingList
      {...tuning}
      {...heights}
      scrollEventThrottle={16}
      // Otherwise, after typing in a search field, the first press on a row would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      {...others}
      ref={list}
      data={entries}
      keyExtractor={({ key }) => key}
      renderItem={draw}
      stickyHeaderIndices={stickySectionHeadersEnabled ? headers : undefined}
      ListHeaderComponent={ListHeaderComponent}
      {...whileShort}
      onEndReached={reachEnd}
      onEndReachedThreshold={NEAR_END}
      refreshControl={
        onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={topSpace} />
      }
      showsVerticalScrollIndicator={false}
      style={[styles.list, style, styles.fills]}
      contentContainerStyle={[styles.content, { paddingTop: topSpace }, contentContainerStyle]}
    />
  );
};

const styles = StyleSheet.create({
  list: { marginHorizontal: SPACE_AROUND.medium },
  fills: { flex: 1 },
  content: { paddingBottom: FIXED_DEPOSIT_FOOTER },
  row: { backgroundColor: Colors.light },
  last: { borderBottomStartRadius: ROUND.medium, borderBottomEndRadius: ROUND.medium, overflow: 'hidden' },
});

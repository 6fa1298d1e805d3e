import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { DayHeader, DaySkeleton, ErrorWidgetContainer, FlatList, GrayButton } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FIXED_DEPOSIT_FOOTER, SPACE_AROUND } from '@/theme/sizes';
import type { Day } from './days';

interface Props<Row> {
  days: readonly Day<Row>[];
  renderItem: (info: { item: Row }) => ReactElement;
  /** The distance from the start at which the lines between the rows begin. */
  left: number;
  /** Shown if the bank has answered with an empty list. */
  empty: ReactElement;
  loading: boolean;
  loadingMore: boolean;
  refreshing: boolean;
  failed: boolean;
  hasMoreData: boolean;
  loadMore: () => unknown;
  refresh: () => unknown;
  reload: () => unknown;
}

const drawDay = ({ section }: { section: { title?: string } }) => <DayHeader day={section.title} />;

/** Transactions grouped by day, with space for a `BottomBar` at the end. */
export const DayList = <Row extends object>({ days, renderItem, left, empty, ...paging }: Props<Row>) => {
  const { loading, loadingMore, refreshing, failed, hasMoreData, loadMore, refresh, reload } = paging;
  const inset = useAppSelector((state) => state.app.bottom);
  const instead = failed ? <ErrorWidgetContainer missing="تراکنش‌ها" getData={reload} style={styles.below} /> : empty;
  // The footer's height never changes: a list asks for the next page whenever its length changes, and would repeat a
  // failed request for ever.
  const nextPage = (
    <View style={styles.nextPage}>
      {failed && <GrayButton label="تلاش مجدد" onPress={loadMore} />}
      {loadingMore && <ActivityIndicator color={Colors.lightDark} aria-label="لطفا صبر کنید" />}
    </View>
  );
  const paddingBottom = FIXED_DEPOSIT_FOOTER + SPACE_AROUND.medium + inset;
  return (
    <FlatList.SectionList
      data={days}
      renderItem={renderItem}
      renderSectionHeader={drawDay}
      stickySectionHeadersEnabled
      left={left}
      ListEmptyComponent={loading ? <DaySkeleton inList /> : instead}
      ListFooterComponent={hasMoreData ? nextPage : null}
      onEndReached={loadMore}
      refreshing={refreshing}
      onRefresh={refresh}
      contentContainerStyle={{ flexGrow: days.length ? 0 : 1, paddingBottom }}
    />
  );
};

const styles = StyleSheet.create({
  nextPage: { height: 66, justifyContent: 'flex-end' },
  below: { marginTop: SPACE_AROUND.medium },
});

import { useMemo, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import {
  DayHeader,
  DaySkeleton,
  EmptyScreen,
  ErrorWidgetContainer,
  FlatList,
  MyTransactions,
  type TransactionRow,
} from '@/components';
import type { useLoad } from '@/core/hooks/useLoad';
import { groupData } from '@/core/util/dayGroups';
import { Images } from '@/theme/images';
import { SIXTEEN_X, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  rows: ReturnType<typeof useLoad<TransactionRow[]>>;
  /** The name of the rows in the error message. */
  name: string;
  emptyMessage: string;
  /** Scrolls away with the rows. */
  header?: ReactElement;
}

const drawRow = ({ item }: { item: TransactionRow }) => (
  <MyTransactions item={item} hasHours={false} characterLimit={100} />
);

const drawDay = ({ section }: { section: { title?: string } }) => <DayHeader day={section.title} />;

/** A fund's statement or its requests, grouped by day. */
export const InvestmentsInvoices = ({ rows: { data, loading, failed, reload }, name, emptyMessage, header }: Props) => {
  const days = useMemo(() => groupData(data ?? [], 'transactionDate'), [data]);

  const instead = () => {
    if (loading) return <DaySkeleton inList />;
    if (failed) return <ErrorWidgetContainer missing={name} getData={reload} style={styles.below} />;
    return <EmptyScreen source={Images.emptyTavoro} hasLottie={false} message={emptyMessage} style={styles.below} />;
  };

  return (
    <FlatList.SectionList
      data={days}
      renderItem={drawRow}
      renderSectionHeader={drawDay}
      stickySectionHeadersEnabled
      left={SIXTEEN_X.third}
      ListHeaderComponent={header}
      ListEmptyComponent={instead()}
      style={styles.list}
      contentContainerStyle={[styles.content, !days.length && styles.grows]}
    />
  );
};

const styles = StyleSheet.create({
  // The list has its margin inside, since it would cut off the shadows of the cards in its header.
  list: { marginHorizontal: 0 },
  content: { paddingHorizontal: SPACE_AROUND.medium },
  grows: { flexGrow: 1 },
  below: { marginTop: SPACE_AROUND.medium },
});

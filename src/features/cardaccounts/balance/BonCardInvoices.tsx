import { DayHeader, EmptyScreen, FlatList, MyTransactions, type TransactionRow } from '@/components';
import { groupData, type DayGroup } from '@/core/util/dayGroups';
import { recordsIn } from '@/core/util/records';
import type { StatementRow } from '../types';

interface Props {
  /** From `statementDays`. */
  data: readonly DayGroup<StatementRow>[];
  /** True inside a sheet. */
  modal?: boolean;
  /** Runs when the list is pulled down. */
  refreshMethod?: () => void;
  refreshing?: boolean;
}

export const statementDays = (rows: readonly StatementRow[] | undefined): DayGroup<StatementRow>[] =>
  groupData(recordsIn(rows), 'transactionTime');

const bookingOf = ({ amount = 0, available, transactionTime }: StatementRow): TransactionRow => ({
  type: { desc: amount > 0 ? 'واریز' : 'برداشت' },
  transactionDate: transactionTime ?? '',
  hasDetail: false,
  transactionAmountDebit: Math.max(-amount, 0),
  transactionAmountCredit: Math.max(amount, 0),
  // The bank sends 0 where it doesn't know the balance.
  balance: available ? Math.abs(available) : undefined,
});

const drawDay = ({ section }: { section: { title?: string } }) => <DayHeader day={section.title} />;

/** A card's statement by day. It scrolls by itself, and fills its parent. */
export const BonCardInvoices = ({ data, modal, refreshMethod, refreshing }: Props) => (
  <FlatList.SectionList
    data={data}
    renderItem={({ item }) => <MyTransactions item={bookingOf(item)} />}
    renderSectionHeader={drawDay}
    stickySectionHeadersEnabled
    left={42}
    modal={modal}
    ListEmptyComponent={<EmptyScreen message="تراکنشی برای نمایش وجود ندارد." />}
    onRefresh={refreshMethod}
    refreshing={refreshing}
  />
);

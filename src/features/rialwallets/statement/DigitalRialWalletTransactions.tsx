/*
 * Shows the latest transactions of one wallet on a page of their own. The rows come from
 * `useBill`, but paging is switched off, so the list ends after the first page.
 */
import { MyTransactions, PaymentLayout, type TransactionRow } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { DayList } from '@/features/transactionhistory';
import { EmptyList } from '../CardsPage';
import { useBill } from './bill';

const drawRow = ({ item }: { item: TransactionRow }) => <MyTransactions item={item} hasHours={false} />;
/**
 * Must be spread after `bill`, whose own `hasMoreData` and `loadMore` it replaces. In the opposite
 * order the list would page on.
 */
const firstPageOnly = { hasMoreData: false, loadMore: () => undefined };

const LatestEntries = ({ walletID }: { walletID: string }) => {
  const bill = useBill(walletID);
  return (
    <PaymentLayout title="تراکنش‌ها" hasBack activeScroll={false}>
      <DayList
        {...bill}
        {...firstPageOnly}
        renderItem={drawRow}
        left={52}
        empty={<EmptyList message="تراکنشی جهت مشاهده وجود ندارد." />}
      />
    </PaymentLayout>
  );
};

export const DigitalRialWalletTransactions = ({ route }: ScreenProps<'digitalRialWalletTransactions'>) => (
  <LatestEntries walletID={route.params.walletID} />
);

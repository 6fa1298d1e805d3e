import { EmptyScreen, MyTransactions } from '@/components';
import { recordsIn } from '@/core/util/records';
import { DayList, useDays } from '@/features/transactionhistory';
import { Images } from '@/theme/images';
import { SIXTEEN_X } from '@/theme/sizes';
import { TransferApi } from '../api';
import type { AutoTransferRun } from '../requests';
import { rowOf } from './runs';

const PAGE_SIZE = 50;

export async function loadRuns(page: number) {
  const { data } = await TransferApi.getAutoTransferList({ hasMoreData: page > 0, page, size: PAGE_SIZE });
  return { transactions: recordsIn(data.transactions), hasMoreData: data.hasMoreData };
}

/** The runs of all automatic transfers, past and waiting, grouped by day. */
export const RunList = ({ onPress }: { onPress: (run: AutoTransferRun) => unknown }) => {
  const runs = useDays<AutoTransferRun>(loadRuns, 0);
  return (
    <DayList<AutoTransferRun>
      {...runs}
      renderItem={({ item }) => (
        <MyTransactions item={rowOf(item)} hasHours={false} isPressable press={() => onPress(item)} />
      )}
      left={SIXTEEN_X.third}
      empty={
        <EmptyScreen
          source={Images.billDirectDebit}
          hasLottie={false}
          message="هیچ انتقال خودکاری برای نمایش وجود ندارد."
        />
      }
    />
  );
};

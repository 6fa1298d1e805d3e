import { useRef, useState } from 'react';
import { PaymentLayout, type SheetHandle } from '@/components';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { changes } from '@/core/net/changes';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { miladitoShamsi } from '@/core/util/dates';
import { TransferApi } from '../api';
import type { AutoTransferRun, AutoTransferTerms } from '../requests';
import { cancelAutoTransfer } from './cancelAutoTransfer';
import { loadRuns, RunList } from './RunList';
import { isWaiting, titleOf } from './runs';
import { RunSheet } from './RunSheet';
import { HOW_TO_CHECK_SKIP } from './setup';

/**
 * After a new automatic transfer these pages are removed from below this one: the final check would send the same
 * amount now, and an older list would lack the new transfer.
 */
const ORDER_PAGES = [
  ROUTE_NAMES.amount,
  ROUTE_NAMES.finalCheck,
  ROUTE_NAMES.autoTransferRegister,
  ROUTE_NAMES.autoTransferList,
];

const tellDone = (text: string) => showToast('موفقیت آمیز', text, 'info');

const backToTab = () => navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer });

const openDetails = (run: AutoTransferRun) =>
  navigate(ROUTE_NAMES.transactionDetails, {
    referenceKey: run.receiptReference ?? undefined,
    status: run.status,
    title: titleOf(run),
  });

const DAY_MS = 86_400_000;

/**
 * Whether the bank hasn't made this run since the list was loaded. Otherwise "now" would pay the next one, and "skip"
 * leave that out: neither order names a run.
 */
async function isStillWaiting(run: AutoTransferRun, page = 0): Promise<boolean> {
  // Its day hasn't come, even if the phone's clock is behind.
  if (Number(miladitoShamsi(run.transactionDate, 'x')) > Date.now() + DAY_MS) return true;
  const { transactions, hasMoreData } = await loadRuns(page);
  const isListed = transactions.some(
    (other) => isWaiting(other) && other.id === run.id && other.transactionDate === run.transactionDate,
  );
  return isListed || (!!hasMoreData && isStillWaiting(run, page + 1));
}

/** The customer's automatic transfers. A run that is waiting can be sent at once, skipped or cancelled. */
export const AutoTransferList = ({ navigation }: ScreenProps<'autoTransferList'>) => {
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<{ run: AutoTransferRun; terms: AutoTransferTerms }>();
  useCloseBeneath(ORDER_PAGES);

  const [openWaiting, isOpening] = useLockedRequest(async (run: AutoTransferRun) => {
    if (!(await isStillWaiting(run))) {
      changes.note();
      return showToast('این انتقال دیگر در انتظار نیست.', 'وضعیت آن را در همین فهرست ببینید.', 'info');
    }
    const { data } = await TransferApi.GetAutomaticTransfer(run.id);
    if (!navigation.isFocused()) return;
    setChosen({ run, terms: data ?? {} });
    sheet.current?.present();
  });

  const nowAutoTransfer = (id: Id) =>
    sendMoney(TransferApi.transferNowAutoTransfer({ id }), {
      onAnswered: () => tellDone('پرداخت آنی با موفقیت انجام شد.'),
    });

  const skip = (id: Id) =>
    sendMoney(TransferApi.skipAutoTransfer(id), {
      onAnswered: () => tellDone('پرداخت دوره بعدی لغو شد.'),
      howToCheck: HOW_TO_CHECK_SKIP,
    });

  return (
    <PaymentLayout
      title="لیست پرداخت خودکار"
      hasBack
      onBackPress={backToTab}
      activeScroll={false}
      isLoading={isOpening}
    >
      <RunList onPress={(run) => (isWaiting(run) ? openWaiting(run) : openDetails(run))} />
      <RunSheet sheet={sheet} chosen={chosen} onNow={nowAutoTransfer} onSkip={skip} onDelete={cancelAutoTransfer} />
    </PaymentLayout>
  );
};

import { useRef, useState } from 'react';
import { PaymentLayout, type SheetHandle } from '@/components';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { mayHaveBeenDone } from '@/core/net/errors';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { TransferApi } from '../api';
import type { AutoTransferRun, AutoTransferTerms } from '../requests';
import { RunList } from './RunList';
import { isWaiting, titleOf } from './runs';
import { RunSheet } from './RunSheet';

/** A new order leaves its final check beneath, which would send the same sum now, and perhaps a list without it. */
const ORDER_PAGES = [ROUTE_NAMES.amount, ROUTE_NAMES.finalCheck, ROUTE_NAMES.autoTransferList];

const tellDone = (text: string) => showToast('موفقیت آمیز', text, 'info');

const backToTab = () => navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer });

const openDetails = (run: AutoTransferRun) =>
  navigate(ROUTE_NAMES.transactionDetails, {
    referenceKey: run.receiptReference ?? undefined,
    status: run.status,
    title: titleOf(run),
  });

/** The customer's automatic transfers. A waiting run can be sent at once, left out or cancelled. */
export const AutoTransferList = ({ navigation }: ScreenProps<'autoTransferList'>) => {
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<{ run: AutoTransferRun; terms: AutoTransferTerms }>();
  useCloseBeneath(ORDER_PAGES);

  const [openWaiting, isOpening] = useLockedRequest(async (run: AutoTransferRun) => {
    const { data } = await TransferApi.GetAutomaticTransfer(run.id);
    if (!navigation.isFocused()) return;
    setChosen({ run, terms: data ?? {} });
    sheet.current?.present();
  });

  const nowAutoTransfer = (id: Id) =>
    sendMoney(TransferApi.transferNowAutoTransfer({ id }), {
      onAnswered: () => tellDone('پرداخت آنی با موفقیت انجام شد.'),
    });

  const [cancel, isCancelling] = useLockedRequest(async (send: () => Promise<unknown>, done: string) => {
    try {
      await send();
    } catch (error) {
      // Without a refusal the bank may have done it, and a second try would drop another run.
      if (mayHaveBeenDone(error)) {
        showToast('نتیجه لغو مشخص نیست', 'ممکن است لغو انجام شده باشد. پیش از تکرار، لیست را بررسی کنید.');
      }
      throw error;
    }
    tellDone(done);
  });

  return (
    <PaymentLayout
      title="لیست پرداخت خودکار"
      hasBack
      onBackPress={backToTab}
      activeScroll={false}
      isLoading={isOpening || isCancelling}
    >
      <RunList onPress={(run) => (isWaiting(run) ? openWaiting(run) : openDetails(run))} />
      <RunSheet
        sheet={sheet}
        chosen={chosen}
        onNow={nowAutoTransfer}
        onSkip={(id) => cancel(() => TransferApi.skipAutoTransfer(id), 'پرداخت دوره بعدی لغو شد.')}
        onDelete={(id) => cancel(() => TransferApi.cancelAutomaticTransfer(id), 'پرداخت خودکار لغو شد.')}
      />
    </PaymentLayout>
  );
};

import { DataList, TitledSheet, TourGuideAuxiliary, type SheetRef } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { numberToDebit } from '../account';
import type { FinalCheckParams, PaymentReason } from '../types';

interface Props {
  sheet: SheetRef;
  params: FinalCheckParams;
  reason: PaymentReason | null;
}

const TOUR_KEY = 'moreOptions';

const OFFERS = [
  {
    title: 'انتقال وجه در تاریخ مشخص',
    icon: 'BillDirectDebitNoColor',
    type: 'SCHEDULE_TRANSFER',
    tourGuideElement: 'scheduledTransfer',
  },
  {
    title: 'انتقال وجه مستمر',
    icon: 'BillDirectDebitNoColor2',
    type: 'REMITTANCES_FOR_FUTURE',
    tourGuideElement: 'remittancesTransfer',
  },
] as const;

/** Offers to schedule this transfer for a later date, or to repeat it. */
export const ActionsForAutoTransfer = ({ sheet, params, reason }: Props) => {
  const { amount, source, destination, transferType, pureType, payIdLength } = params;

  const registerAutoTransfer = ({ title, type }: (typeof OFFERS)[number]) => {
    sheet.current?.dismiss();
    const defaultValues = {
      hasAmount: Number(amount),
      hasReasonDescription: reason,
      hasSource: numberToDebit(source),
      hasTransferType: transferType?.id ?? pureType ?? '',
      payIdLength,
    };
    navigate(ROUTE_NAMES.autoTransferRegister, { defaultValues, destination, source, title, type });
  };

  return (
    <TitledSheet ref={sheet} title="پرداخت خودکار" snapPoints={['40%']}>
      <TourGuideAuxiliary tourKey={TOUR_KEY} />
      <DataList data={OFFERS} onPress={registerAutoTransfer} tourKey={TOUR_KEY} dividerColor={Colors.light} />
    </TitledSheet>
  );
};

import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { DataList, DetailHeader, NewModalSheet, TourGuideAuxiliary, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { numberToDebit } from '../account';
import type { FinalCheckParams, PaymentReason } from '../types';

interface Props {
  sheet: RefObject<SheetHandle | null>;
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

/** Offers to send the transfer at hand on a later date, or again and again. */
export const ActionsForAutoTransfer = ({ sheet, params, reason }: Props) => {
  const { amount, source, destination, transferType, pureType, payIdLength } = params;
  const close = () => sheet.current?.dismiss();

  const registerAutoTransfer = ({ title, type }: (typeof OFFERS)[number]) => {
    close();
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
    <NewModalSheet
      ref={sheet}
      snapPoints={['40%']}
      indicator={false}
      scrollable
      headerComponent={<DetailHeader title="پرداخت خودکار" onClose={close} />}
    >
      <TourGuideAuxiliary tourKey={TOUR_KEY} />
      <DataList
        data={OFFERS}
        onPress={registerAutoTransfer}
        tourKey={TOUR_KEY}
        dividerColor={Colors.light}
        style={styles.list}
      />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  list: { margin: SPACE_AROUND.medium },
});

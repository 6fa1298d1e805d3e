/*
 * Confirms a refund in a sheet and sends it when the button is pressed. The order goes through
 * `sendRials`, which opens the receipt once there is an answer and closes this sheet through the
 * callback it is given. The purchase is optional, so the sheet can be rendered without one.
 */
import { ButtonSheet, CustomText, FormContainer, type SheetRef } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { rials } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { DigitalRialApi } from '../api';
import { sendRials } from '../sendRials';
import type { PurchaseRecord } from '../types';

interface Props {
  sheet: SheetRef;
  purchase?: PurchaseRecord;
}

/** Refunds the whole amount of a purchase to the buyer. */
export const RefundPurchaseModal = ({ sheet, purchase }: Props) => {
  const refund = async () => {
    // The button is already disabled while the amount is undefined, null or 0. This check also
    // narrows the type, because the request below needs a real purchase.
    if (!purchase) return;
    generatingAnalyticEvent(eventNames.refundPurchaseRial);
    // The sheet is dismissed only through this callback, so that `sendRials` decides which
    // outcomes close it.
    await sendRials(DigitalRialApi.refundDigitalRialPurchase(purchase), () => sheet.current?.dismiss());
  };
  return (
    <ButtonSheet
      sheet={sheet}
      title="اصلاحیه خرید"
      height="60%"
      backgroundColor={Colors.background}
      final
      buttonLabel="تایید و بازگشت مبلغ"
      disabled={!purchase?.amount}
      onButtonPress={refund}
    >
      <CustomText textMessage="آیا از بازگشت مبلغ به کیف پول خریدار مطمئن هستید؟" />
      <FormContainer>
        <CustomText
          textMessage={`مبلغ ${rials(purchase?.amount)} دیجیتال به کیف پول ${purchase?.sourceWalletNo || 'نامشخص'} بازگشت داده می‌شود.`}
          thin
        />
      </FormContainer>
    </ButtonSheet>
  );
};

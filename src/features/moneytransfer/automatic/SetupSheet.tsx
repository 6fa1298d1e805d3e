import type { SheetRef } from '@/components';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { TransactionsApi } from '@/features/transactionhistory';
import { orderForContact, type SetupValues } from './setup';
import { SetupFormSheet } from './SetupFormSheet';

interface Props {
  sheet: SheetRef;
  contactId: Id;
  /** Whose automatic transfer it is. */
  subtitle?: string;
}

/** Sets a saved destination's automatic transfer up anew. The book loads again by itself, as after every payment. */
export const SetupSheet = ({ sheet, contactId, subtitle }: Props) => {
  const send = (values: SetupValues, close: () => void) =>
    sendMoney(TransactionsApi.createAutomaticTransfer(orderForContact(values, contactId)), {
      onAnswered: () => {
        close();
        showToast('موفقیت آمیز', 'پرداخت خودکار ثبت شد.', 'info');
      },
    });

  return <SetupFormSheet sheet={sheet} subtitle={subtitle} onPress={send} />;
};

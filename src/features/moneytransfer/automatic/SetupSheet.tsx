import type { SheetRef } from '@/components';
import { sendMoney } from '@/core/net/sendMoney';
import type { Id } from '@/core/types/common';
import { TransactionsApi } from '@/features/transactionhistory';
import { HOW_TO_CHECK, orderForContact, tellRegistered, type SetupValues } from './setup';
import { SetupFormSheet } from './SetupFormSheet';

interface Props {
  sheet: SheetRef;
  contactId: Id;
  /** The person who gets the automatic transfer. */
  subtitle?: string;
}

/**
 * Sets up the automatic transfer to a saved destination, or replaces it. As after every payment, the saved destinations
 * load again by themselves.
 */
export const SetupSheet = ({ sheet, contactId, subtitle }: Props) => {
  const send = (values: SetupValues, close: () => void) =>
    sendMoney(TransactionsApi.createAutomaticTransfer(orderForContact(values, contactId)), {
      howToCheck: HOW_TO_CHECK,
      onAnswered: () => {
        close();
        tellRegistered();
      },
      onUnknown: close,
    });

  return <SetupFormSheet sheet={sheet} subtitle={subtitle} onPress={send} />;
};

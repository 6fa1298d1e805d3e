import type { SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { CardsApi } from '../api';
import { tellIncompleteAnswer } from '../incompleteAnswer';
import { SecondPinField } from '../secrets/SecretFields';
import { SecretsSheet } from '../secrets/SecretsSheet';
import { useCardSecrets } from '../secrets/useCardSecrets';
import { pinRules } from '../secrets/validators';
import type { StatementRow } from '../types';

interface Props {
  modalRef: SheetRef;
  pan: string;
  /** Called with the transactions and the balance after them. The sheet closes by itself. */
  getTransactions: (rows: StatementRow[], currentBalance?: number | null) => void;
}

/** Asks the bank for a card's statement. */
export const TransactionOptComponent = ({ modalRef, pan, getTransactions }: Props) => {
  const secrets = useCardSecrets(pinRules);
  const [submit, isSending] = useLockedRequest(async () => {
    const proof = secrets.check();
    if (!proof) return;
    const { data } = await CardsApi.getCardStatements({ cardNumber: pan, pin: proof.pin });
    if (!Array.isArray(data?.transactions)) return tellIncompleteAnswer();
    getTransactions(data.transactions, data.currentBalance);
    modalRef.current?.dismiss();
  });

  return (
    <SecretsSheet
      modalRef={modalRef}
      title="اطلاعات تکمیلی"
      buttonLabel="تایید"
      secrets={secrets}
      isSending={isSending}
      onSubmit={submit}
    >
      <SecondPinField secrets={secrets} maxLength={undefined} onSubmit={submit} />
    </SecretsSheet>
  );
};

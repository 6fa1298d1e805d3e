import type { SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { isAmount } from '@/core/util/money';
import { CardsApi } from '../api';
import { tellIncompleteAnswer } from '../incompleteAnswer';
import { Cvv2AndExpiryFields, SecondPinField } from '../secrets/SecretFields';
import { SecretsSheet } from '../secrets/SecretsSheet';
import { useCardSecrets } from '../secrets/useCardSecrets';
import { validators } from '../secrets/validators';

interface Props {
  modalRef: SheetRef;
  pan: string;
  month?: string;
  year?: string;
  /** Called with the balance in rials. The sheet closes by itself. */
  getBalanceValue: (balance: number) => void;
}

/** Asks the bank for a card's balance. */
export const BalanceOptComponent = ({ modalRef, pan, month, year, getBalanceValue }: Props) => {
  const secrets = useCardSecrets(validators, { month, year });
  const [submit, isSending] = useLockedRequest(async () => {
    const proof = secrets.check();
    if (!proof) return;
    const { data } = await CardsApi.getCardBalance({ cardNumber: pan, ...proof });
    if (!isAmount(data?.currentBalance)) return tellIncompleteAnswer();
    getBalanceValue(data.currentBalance);
    modalRef.current?.dismiss();
  });

  return (
    <SecretsSheet modalRef={modalRef} title="اطلاعات تکمیلی" secrets={secrets} isSending={isSending} onSubmit={submit}>
      <Cvv2AndExpiryFields secrets={secrets} />
      <SecondPinField secrets={secrets} onSubmit={submit} />
    </SecretsSheet>
  );
};

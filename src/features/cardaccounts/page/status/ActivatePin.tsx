import { useState } from 'react';
import { CustomText, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { BANK_SMS_NUMBER } from '@/core/settings';
import { useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { CardsApi } from '../../api';
import { tellIncompleteAnswer } from '../../incompleteAnswer';
import { Cvv2AndExpiryFields } from '../../secrets/SecretFields';
import { SecretsSheet } from '../../secrets/SecretsSheet';
import { useCardSecrets } from '../../secrets/useCardSecrets';
import { ActiveDynamicPassword } from './ActiveDynamicPassword';

/** Switches a card's dynamic PIN on: the bank answers with a key, which the customer sends back by SMS. */
export const ActivatePin = ({ modalRef, card }: { modalRef: SheetRef; card: Card }) => {
  const smsNumber = useAppSelector((state) => state.app.bankPhoneNumber) || BANK_SMS_NUMBER;
  const secrets = useCardSecrets([], { month: card.expireMonth, year: card.expireYear });
  const [activationKey, setActivationKey] = useState<string>();

  const [askForKey, isSending] = useLockedRequest(async () => {
    const { proof } = secrets;
    const body = { cvv2: proof.cvv2 || null, expDate: proof.expDate, activationType: 'SMS' } as const;
    const { data } = await CardsApi.activePin2(body, card.id);
    if (!data?.activationTwinKey) return tellIncompleteAnswer();
    modalRef.current?.dismiss();
    setActivationKey(String(data.activationTwinKey));
  });

  return (
    <>
      <SecretsSheet
        modalRef={modalRef}
        title="فعال‌سازی رمز پویا"
        subtitle="اطلاعات کارت"
        buttonLabel="فعال‌سازی رمز دوم پویا"
        secrets={secrets}
        isSending={isSending}
        onSubmit={askForKey}
      >
        <Cvv2AndExpiryFields secrets={secrets} />
        <CustomText
          textMessage={`جهت فعال‌سازی رمز، پس از وارد کردن cvv2، ماه و سال لطفا کلید یک‌بار مصرف ارائه شده را به سر شماره ${smsNumber} ارسال نمایید.`}
          thin
        />
      </SecretsSheet>
      {!!activationKey && (
        <ActiveDynamicPassword
          activationKey={activationKey}
          smsNumber={smsNumber}
          onClose={() => setActivationKey(undefined)}
        />
      )}
    </>
  );
};

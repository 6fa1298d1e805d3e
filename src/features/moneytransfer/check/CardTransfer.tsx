import { useRef, useState } from 'react';
import { SecondPassword, useSmsCode, type TextInputRef } from '@/components';
import { SELVANE_TYPE_CARD } from '@/core/constants/cards';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import { retrieveVerificationCode } from '@/core/util/texts';
import type { CardSecrets } from '@/features/cardaccounts';
import { TransferApi } from '../api';
import { ReasonField } from '../parts/ReasonField';
import type { FinalCheckParams, PaymentReason } from '../types';
import { CardFields } from './CardFields';
import { RemarksForm } from './RemarksForm';
import { pinRequest, withReason, type Remarks } from './rules';

interface Props {
  params: FinalCheckParams;
  secrets: CardSecrets;
  checks: number;
  reasons: readonly PaymentReason[];
  remarks: Remarks;
  onChange: (remarks: Remarks) => void;
}

const USUAL_PIN_LENGTH = 7;

/** The form for a transfer from a card to a card. */
export const CardTransfer = ({ params, secrets, checks, reasons, remarks, onChange }: Props) => {
  const { amount, source, destination } = params;
  const kind = source.info.mainType?.code;
  const hasStaticPin = kind === SELVANE_TYPE_CARD.bonCards || kind === SELVANE_TYPE_CARD.giftCards;
  const pinLength = useAppSelector((state) => state.app.bankPinRules.SelvaneBank?.length) || USUAL_PIN_LENGTH;
  const isCardFilled = (['ccv2', 'month', 'year'] as const).every((name) => secrets.field(name).value);
  const [requests, setRequests] = useState(0);
  const [isPinSent, setIsPinSent] = useState(false);
  const pin = useRef<TextInputRef>(null);

  const [getSecondPassword, isAsking] = useLockedRequest(async () => {
    setIsPinSent(false);
    setRequests(requests + 1);
    await TransferApi.sentCardOTP(pinRequest(params, remarks, secrets.proof));
    setIsPinSent(true);
  });

  useSmsCode((sms) => {
    const sent = retrieveVerificationCode(sms, pinLength);
    if (sent) secrets.field('password').onChangeText(sent);
  }, requests);

  const askForPin = () => {
    // The PIN is typed next, and the button gives way to a countdown. Without this the focus would be lost with it.
    pin.current?.focus();
    return getSecondPassword();
  };
  const pinButton = (
    <SecondPassword onPress={askForPin} loading={isAsking} startCounting={isPinSent} disable={!isCardFilled} />
  );

  return (
    <RemarksForm
      amount={amount}
      route={`از کارت ${source.info.pan} به ${destination.number} ${destination.title || destination.fullName || ''}`}
      remarks={remarks}
      onChange={onChange}
      descriptionLength={255}
      descriptionLines={5}
    >
      <CardFields
        checks={checks}
        secrets={secrets}
        pin={pin}
        {...(hasStaticPin ? { pinLabel: 'رمز دوم ثابت کارت' } : { pinButton, isPinDisabled: !isCardFilled })}
      />
      <ReasonField
        label="موضوع پرداخت(بابت)"
        sheetTitle="موضوع پرداخت (بابت)"
        reasons={reasons}
        reason={remarks.reason}
        onChange={(reason) => onChange(withReason(remarks, reason, reasons))}
      />
    </RemarksForm>
  );
};

import { useRef, useState } from 'react';
import { CommonInput, CustomText, TitledSheet, type SheetHandle, type SheetRef } from '@/components';
import { MASK_TYPE } from '@/core/constants/inputs';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { CardsApi } from '../api';
import { SecondPinField } from '../secrets/SecretFields';
import { SecretsSheet } from '../secrets/SecretsSheet';
import { useCardSecrets } from '../secrets/useCardSecrets';
import { validatorsWithPan } from '../secrets/validators';
import { BalanceComponent } from './BalanceComponent';
import { BonCardInvoices, statementDays } from './BonCardInvoices';

const TITLE = 'اطلاعات کارت هدیه';
const CARD_MASK = { type: 'custom', options: { mask: MASK_TYPE.card } } as const;

/** Asks for a gift card's number and PIN, then shows its balance and its statement. */
export const GiftCardInfo = ({ modalRef }: { modalRef: SheetRef }) => {
  const resultSheet = useRef<SheetHandle>(null);
  const [result, setResult] = useState<{ balance?: number | null; days: ReturnType<typeof statementDays> }>();
  const secrets = useCardSecrets(validatorsWithPan);

  const [submit, isSending] = useLockedRequest(async () => {
    const proof = secrets.check();
    if (!proof) return;
    const { data } = await CardsApi.getCardStatements({ cardNumber: secrets.pan, pin: proof.pin });
    // If the customer has closed the sheet meanwhile, the result must not open over another screen.
    if (!modalRef.current?.isOpen()) return;
    setResult({ balance: data?.currentBalance, days: statementDays(data?.transactions) });
    modalRef.current.dismiss();
    resultSheet.current?.present();
  });

  return (
    <>
      <SecretsSheet modalRef={modalRef} title={TITLE} secrets={secrets} isSending={isSending} onSubmit={submit}>
        <CustomText
          textMessage="با وارد کردن شماره کارت و رمز دوم ثابت، موجودی و تراکنش‌های کارت هدیه خود را مشاهده کنید."
          thin
        />
        <CommonInput
          {...secrets.field('pan')}
          label="شماره کارت هدیه"
          keyboardType="numeric"
          autoComplete="off"
          maskInput
          maskOptions={CARD_MASK}
          maxLength={19}
          hasIcon={false}
          hasClose
        />
        <SecondPinField secrets={secrets} onSubmit={submit} />
      </SecretsSheet>
      <TitledSheet
        ref={resultSheet}
        title={TITLE}
        snapPoints={['100%']}
        scrollable={false}
        enableContentPanningGesture={false}
        backgroundColor={Colors.background}
      >
        {isAmount(result?.balance) && <BalanceComponent balance={result.balance} />}
        {result && <BonCardInvoices modal data={result.days} />}
      </TitledSheet>
    </>
  );
};

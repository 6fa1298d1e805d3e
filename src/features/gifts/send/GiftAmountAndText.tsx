/*
 * Collects the amount and the text of a gift before it is confirmed. The button checks the amount
 * and opens the rules; accepting them closes that sheet, opens the confirmation with this step's
 * values added to the earlier params, and tells the bank of the acceptance. Bounds, suggested
 * amounts, texts and rules come from the gift configuration in the store, which the first step
 * fills.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AmountField, CommonInput, CustomText, FormContainer, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import { useAppSelector } from '@/core/statestore/store';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { PresentApi } from '../api';
import { ConditionAndRulesModal } from './ConditionAndRulesModal';
import { GiftTextModal } from './GiftTextModal';
import { SendLayout } from './SendLayout';
import { SuggestedAmounts } from './SuggestedAmounts';
import { boundsOf, sendGiftAmountValidator } from './validators';

export function GiftAmountAndText({ route: { params } }: ScreenProps<'giftGiftAmountAndText'>) {
  const config = useAppSelector((state) => state.digitalGift.giftConfig);
  // A null config is allowed: boundsOf then gives the default bounds.
  const { min, max } = boundsOf(config);
  // Becomes a string by typing and a number by pressing a suggested tile. The empty string keeps
  // the button disabled and hides the amount in words.
  const [giftAmount, setAmount] = useState<string | number>('');
  const [giftText, setText] = useState('');
  // Holds the result of the last check, not a judgement of the current input: editing the amount
  // leaves it as it is until the button is pressed again. The initializer is a function, so
  // valid() runs on the first render only.
  const [validation, setValidation] = useState(() => sendGiftAmountValidator.valid());
  const texts = useRef<SheetHandle>(null);
  const terms = useRef<SheetHandle>(null);

  const chooseText = (text: string) => {
    setText(text);
    texts.current?.dismiss();
  };

  // Stores the result even if the check passes, so that the message of an earlier failed try goes
  // away. The rules open only for a valid amount.
  const showTerms = () => {
    const checked = sendGiftAmountValidator.validate({ amount: giftAmount, minAmount: min });
    setValidation(checked);
    if (checked.isValid) terms.current?.present();
  };

  // Doesn't wait for the bank's answer: if the acceptance can't be recorded, the error is reported
  // while the customer is already at the confirmation.
  const acceptTerms = () => {
    terms.current?.dismiss();
    navigate(ROUTE_NAMES.giftConfirm, { ...params, giftText, giftAmount });
    PresentApi.acceptRulesDigitalGift().catch(reportUnlessTold);
  };

  return (
    <SendLayout canGoOn={Boolean(giftAmount && giftText)} onGoOn={showTerms}>
      <FormContainer style={styles.card}>
        <AmountField
          label="مبلغ دلخواه را وارد کنید"
          description={`حداقل مبلغ هدیه ${wordifyRialsInTomans(min)} و حداکثر ${wordifyRialsInTomans(max)} است.`}
          iconColor={Colors.primary}
          amount={String(giftAmount)}
          onChange={setAmount}
          max={max}
          validation={validation.amount}
        />
        {giftAmount ? (
          <CustomText {...SmallPrint} textMessage={wordifyRialsInTomans(giftAmount)} style={styles.words} />
        ) : null}
        <SuggestedAmounts amounts={config?.suggestedAmounts ?? []} chosen={giftAmount} onPress={setAmount} />
      </FormContainer>
      <FormContainer>
        <CommonInput
          label="متن هدیه را انتخاب کنید"
          testID="gift-text"
          icon="GiftIcon"
          iconColor={Colors.primary}
          height={64}
          maxHeight={160}
          pressable
          value={giftText}
          onPress={() => texts.current?.present()}
          hasClose
          clear={() => setText('')}
        />
      </FormContainer>
      <GiftTextModal
        ref={texts}
        texts={config?.giftTexts?.[params.selectedTemplate.subType ?? ''] ?? []}
        onTextPress={chooseText}
      />
      <ConditionAndRulesModal ref={terms} body={config?.rule} onSubmitPress={acceptTerms} />
    </SendLayout>
  );
}

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium },
  words: { marginStart: INNER_CARD_SPACE.xSmall },
});

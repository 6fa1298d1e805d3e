/*
 * Previews the composed gift and pays for it from one of the customer's deposits. The page's
 * button opens the deposit chooser, whose button calls send with the account number. The request
 * then goes to sendMoney with two callbacks, one for an answer and one for an unknown outcome.
 * Both close the chooser and replace the form, either with the receipt or with the history of
 * gifts.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ChequeLayout, CustomText, FormContainer, type SheetHandle } from '@/components';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { PresentApi } from '../api';
import { AnimationGift } from '../parts/AnimationGift';
import { GiftAmount } from '../parts/GiftAmount';
import { SelectDepositModal } from '../parts/SelectDepositModal';

/** Names the history of gifts, not the statement: the statement would show the withdrawal, but not the code. */
const HOW_TO_CHECK = 'لطفا قبل از ارسال دوباره، تاریخچه هدیه‌ها را ببینید. اگر هدیه صادر شده باشد، کد آن همان‌جاست.';

/** The gift as its receiver will see it, and the place where it is paid. */
export function GiftConfirm({ route: { params } }: ScreenProps<'giftConfirm'>) {
  const { selectedTemplate, phoneNumber, giftText, giftAmount } = params;
  const sender = useAppSelector((state) => state.user);
  const chooser = useRef<SheetHandle>(null);

  // The amount is sent as the draft holds it, a string of digits or a number. presentTextId
  // carries the id of the chosen design, while the text itself goes in presentText.
  const send = (accountNumber: string) =>
    sendMoney(
      PresentApi.sendDigitalGift({
        accountNumber,
        amount: giftAmount,
        phoneNumber,
        presentText: giftText,
        presentTextId: selectedTemplate.id,
      }),
      {
        howToCheck: HOW_TO_CHECK,
        opens: ROUTE_NAMES.giftReceipt,
        // The animation is copied from the draft, because lottieFile is added by the app. With it
        // the receipt can play a "json" design without another download.
        onAnswered: (gift, replaceForm) => {
          chooser.current?.dismiss();
          replaceForm(ROUTE_NAMES.giftReceipt, { receiptDetail: { ...gift, lottieFile: selectedTemplate.lottieFile } });
        },
        // Here it isn't known whether the gift was issued, and there is no gift to put on a
        // receipt. The history is the place where the customer can find out before sending again.
        onUnknown: (replaceForm) => {
          chooser.current?.dismiss();
          replaceForm(ROUTE_NAMES.giftHistory);
        },
      },
    );

  return (
    <ChequeLayout
      title="پیش‌نمایش هدیه"
      hasBack
      hasCancel={false}
      button
      buttonLabel="تایید می‌کنم"
      onPress={() => chooser.current?.present()}
      contentStyle={styles.page}
    >
      <FormContainer style={styles.card}>
        <CustomText textMessage={giftText} fontSize={FontSize.medium} centred />
        <GiftAmount amount={giftAmount} sender={sender} />
        <AnimationGift template={selectedTemplate} gifTimeOut={0} />
      </FormContainer>
      <SelectDepositModal
        ref={chooser}
        modalSubtitle="یکی از سپرده‌های خود را برای پرداخت مبلغ هدیه انتخاب کنید."
        depositTitle="انتخاب سپرده"
        inputDescription={`مبلغ ${wordifyRialsInTomans(giftAmount)} از این سپرده برداشت می‌شود.`}
        onButtonPress={send}
      />
    </ChequeLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  card: { flexGrow: 1, gap: INNER_CARD_SPACE.large, paddingTop: SPACE_AROUND.large },
});

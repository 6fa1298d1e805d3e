/*
 * Lets the customer request a one-time code by text message and trades it for a credit report that
 * is paid from the account in the route's parameters. Requesting the code and submitting it are
 * separate locked requests that share no data but what the customer types. Submitting first looks
 * for a report that was bought before, and orders a new one only when there is none. Both ways end
 * on the final screen, which replaces this form and receives the report as `data`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, CustomText, FormContainer, GeneralInfoBox, PaymentLayout, Timer } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { replace } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { persianNumberToEnglish } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { getBoughtReport, RankingOfIraniansApi } from './api';

/** Asks the rating system for its code, and buys the report with it. */
export const RankingOfIraniansSendCode = ({ route, navigation }: ScreenProps<'rankingOfIraniansSendCode'>) => {
  const phoneNumber = useAppSelector((state) => state.user.phoneNumber);
  const [code, setCode] = useState('');
  const [wasSubmitted, setSubmitted] = useState(false);
  // Increases with each countdown, and is its `key`. 0 means that there is none.
  const [countdown, setCountdown] = useState(0);
  // The empty check, the error message and the order use this trimmed value, so a code of spaces
  // alone counts as missing.
  const otp = code.trim();

  const [handleCallAgain] = useLockedRequest(async () => {
    // The new key remounts the timer before the request is sent. From 0 the first request gives 1
    // and the next one 2.
    setCountdown(countdown + 1);
    await RankingOfIraniansApi.sendOtpCode().catch((error: unknown) => {
      // A failed request takes the countdown back to 0, so that the customer needn't wait to ask
      // again. The error is thrown on, because otherwise the wrapper would take the request for a
      // success.
      setCountdown(0);
      throw error;
    });
  });

  const [onSubmit, isSubmitting] = useLockedRequest(async () => {
    // Set before the check, since the field shows its error only after a first attempt.
    setSubmitted(true);
    if (!otp) return;
    // The answer to an earlier order may have been lost: the bank then has the report, and would sell it a second time.
    const bought = await getBoughtReport();
    // The lookup takes time. A customer who has left the form meanwhile is neither moved to
    // another screen nor charged. If the lookup itself fails, its error ends the request before an
    // order is made.
    if (!navigation.isFocused()) return;
    if (bought) return replace(ROUTE_NAMES.rankingOfIraniansFinal, { data: bought });
    const order = RankingOfIraniansApi.showScore({ otp, accountNumber: route.params.accountNumber });
    await sendMoney(order, {
      howToCheck: 'گزارش را دوباره درخواست کنید. اگر صادر شده باشد، بدون هزینه دوباره نمایش داده می‌شود.',
      opens: ROUTE_NAMES.rankingOfIraniansFinal,
      onAnswered: (data, replaceForm) => replaceForm(ROUTE_NAMES.rankingOfIraniansFinal, { data }),
    });
  });

  return (
    <PaymentLayout
      title="گزارش رتبه بندی ایرانیان"
      hasBack
      button
      final
      buttonLabel="ادامه"
      onPress={onSubmit}
      loading={isSubmitting}
    >
      <GeneralInfoBox
        scale={0.8}
        message="یک پیامک حاوی کد مجوز از سامانه گزارش رتبه‌بندی ایرانیان به شماره ثبت شده در تاورو برای شما ارسال شده است. لطفا در قسمت پایین این کد را وارد کنید."
      />
      <FormContainer style={styles.form}>
        <CustomText
          textMessage={`کد تایید به شماره همراه ${phoneNumber ?? ''} ارسال شده است لطفا در قسمت پایین کد را وارد کنید.`}
          fontSize={FontSize.xSmall}
          color={Colors.lightDark}
        />
        <Timer
          key={countdown}
          start={countdown}
          buttonStyle
          buttonLable="درخواست کد سامانه رتبه بندی ایرانیان"
          onPress={handleCallAgain}
          style={styles.timer}
        />
        <CommonInput
          label="کد تایید"
          hasIcon={false}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          value={code}
          onChangeText={(text) => setCode(persianNumberToEnglish(text))}
          disable={isSubmitting}
          showErrorMessage={wasSubmitted && !otp}
          validation={{ message: 'کد تایید الزامی است.' }}
        />
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.medium },
  timer: { alignSelf: 'flex-end' },
});

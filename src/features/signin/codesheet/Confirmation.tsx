import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Loading, OtpVerifications, Timer, useSmsCode } from '@/components';
import { HttpError } from '@/core/net/transport';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { retrieveVerificationCode } from '@/core/util/texts';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { AUTH_TEXTS } from '../texts';
import type { PasswordStepParams } from '../types';
import { exchangeCode } from './exchangeCode';
import type { SentCode } from './types';

interface Props {
  /** The newest one; each new one begins the countdown anew. */
  sent: SentCode;
  /** Asks the bank for another code. */
  login: () => Promise<void>;
  /** Whether the sheet is; one that is still moving out isn't. */
  isOpen: () => boolean;
  onSignedIn: (passwordStep: PasswordStepParams) => void;
}

const CODE_LENGTH = 4;
const NOT_KEPT = 'این دستگاه اطلاعات ورود را ذخیره نکرد. فضای خالی آن را بررسی کنید و دوباره تلاش کنید.';
const { title, description, label } = AUTH_TEXTS.fa.confirmationCode;

/** Takes the code from the SMS, typed or read by the phone, and goes on as soon as it is complete. */
export const Confirmation = ({ sent, login, isOpen, onSignedIn }: Props) => {
  const otpTtl = useAppSelector((state) => state.app.others.otpTtl);
  const [smsCode, setSmsCode] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  const isMounted = useIsMounted();
  const isWanted = () => isMounted.current && isOpen();

  const getToken = useLocked(async (code: string) => {
    if (!isWanted()) return;
    setIsLoading(true);
    keyboard.dismiss();
    try {
      const passwordStep = await exchangeCode(sent, code, isWanted);
      if (passwordStep) onSignedIn(passwordStep);
    } catch (error) {
      // Of what the bank refuses the HTTP client has told the customer. The code stays, to be mended.
      if (!(error instanceof HttpError)) showToast('ورود انجام نشد', NOT_KEPT);
    } finally {
      setIsLoading(false);
    }
  });

  useSmsCode((sms) => {
    const code = retrieveVerificationCode(sms, CODE_LENGTH);
    if (!code) return;
    setSmsCode(code);
    getToken(code);
  }, sent);

  return (
    <View style={styles.content}>
      <CustomText role="heading" textMessage={title} fontSize={FontSize.large} textStyle={styles.centred} />
      <CustomText
        textMessage={description}
        color={Colors.lightDark}
        fontFamily={VazirFont.thin}
        fontSize={FontSize.xSmall}
        style={styles.description}
      />
      {!!sent.textPhoneNumber && (
        <View style={styles.number}>
          <CustomText
            textMessage="کد امنیتی به شماره زیر فرستاده شده است."
            fontFamily={VazirFont.thin}
            fontSize={FontSize.xSmall}
          />
          <CustomText
            textMessage={sent.textPhoneNumber}
            color={Colors.secondary}
            fontFamily={IranSans.bold}
            fontSize={FontSize.medium}
            writingDirection="ltr"
          />
        </View>
      )}
      <CustomText textMessage={label} style={styles.label} />
      <OtpVerifications autoFocus cellCount={CODE_LENGTH} value={smsCode} getValue={getToken} style={styles.code} />
      <CustomText
        textMessage="کد ارسال شده به صورت پیامک را وارد کنید"
        color={Colors.lightDark}
        fontFamily={VazirFont.thin}
        fontSize={FontSize.xSmall}
        textStyle={styles.centred}
      />
      <Timer
        start={sent}
        secondsRemaining={otpTtl}
        buttonLable="ارسال مجدد کد"
        buttonStyle
        onPress={login}
        disable={isLoading}
        style={styles.again}
      />
      {isLoading && <Loading backgroundColor="transparent" style={styles.veil} />}
    </View>
  );
};

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: SPACE_AROUND.medium,
    paddingTop: SPACE_AROUND.medium,
    paddingBottom: SPACE_AROUND.large,
  },
  centred: { textAlign: 'center' },
  description: { marginTop: INNER_CARD_SPACE.xSmall },
  number: { alignItems: 'center', gap: INNER_CARD_SPACE.xSmall, marginTop: SPACE_AROUND.large },
  label: { alignSelf: 'center', marginTop: SPACE_AROUND.large },
  code: { marginBottom: SPACE_AROUND.medium },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  again: { marginTop: SPACE_AROUND.medium },
});

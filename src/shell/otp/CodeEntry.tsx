/*
 * Draws the cells for a one-time code, with the phone number it went to and a timer that offers
 * another. A typed code and one found in an SMS both go through `enter`, which adds the validity
 * of the latest sending. A resend replaces `sent`, on which the SMS listener and the timer depend.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Timer } from '@/components';
import { OtpVerifications } from '@/components/code/OtpVerifications';
import { useSmsCode } from '@/components/code/useSmsCode';
import type { CodeSheet } from '@/core/net/actionOtp';
import { ConfigApi } from '@/core/net/ConfigApi';
import { reportUnlessTold } from '@/core/net/errors';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { codeInMessage } from './codeInMessage';

/**
 * The sheet's data is read into state at mounting only, so another request needs a new key, as
 * OtpModal gives it.
 */
interface Props {
  sheet: CodeSheet;
  /** Called with each complete code, and the seconds for which the bank accepts it. */
  onCode: (code: string, validity: number | undefined) => void;
}

/** Takes the code, typed or read from the SMS. When it has expired, the customer can request another. */
export const CodeEntry = ({ sheet: { data, body, otpType, notice }, onCode }: Props) => {
  // A length of 0 becomes undefined, which counts as leaving out the `cellCount` prop.
  const length = useAppSelector((state) => state.app.others.actionOtpLength) || undefined;
  // An object rather than a number: if a second code is valid for 120 seconds like the first, the
  // new object still counts as a change.
  const [sent, setSent] = useState({ validity: data.remainingTtl });
  const [smsCode, setSmsCode] = useState<string>();
  const { message, subtitle } = data.info ?? {};

  const enter = (code: string) => onCode(code, sent.validity);

  useSmsCode((sms) => {
    const code = codeInMessage(sms);
    // An SMS without a code leaves what has been typed as it is.
    if (!code) return;
    setSmsCode(code);
    enter(code);
  }, sent);

  // If the request brings no answer, `sent` stays the same object and nothing starts anew. An
  // answer without a time keeps the previous one, for example 120.
  const sendAgain = async () => {
    const answer = await ConfigApi.sendOtp(otpType, body).catch(reportUnlessTold);
    if (answer) setSent({ validity: answer.data?.remainingTtl ?? sent.validity });
  };

  // The subtitle appears only along with a message, but the message itself is drawn only if there
  // is a phone number.
  return (
    <View>
      {notice ? <CustomText role="alert" textMessage={notice} style={styles.subtitle} /> : null}
      {message && subtitle ? <CustomText textMessage={subtitle} style={styles.subtitle} /> : null}
      {data.phoneNumber ? (
        <>
          <CustomText {...SmallPrint} textMessage={message || 'کد ارسال شده به شماره زیر را وارد کنید:'} />
          <CustomText
            textMessage={data.phoneNumber}
            color={Colors.primary}
            fontFamily={IranSans.medium}
            fontSize={FontSize.medium}
            writingDirection="ltr"
            style={styles.number}
          />
        </>
      ) : null}
      <OtpVerifications autoFocus cellCount={length} cellSize={52} value={smsCode} getValue={enter} />
      <Timer
        secondsRemaining={sent.validity}
        start={sent}
        buttonStyle
        buttonLable="ارسال دوباره کد تایید"
        onPress={sendAgain}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  subtitle: { marginBottom: SPACE_AROUND.small },
  number: { alignItems: 'center', marginVertical: SPACE_AROUND.medium },
});

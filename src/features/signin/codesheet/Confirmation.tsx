/*
 * Takes a code from the cells or from an SMS, exchanges it for a sign-in and hands the parameters
 * of the password step to the parent. Both sources go through one locked function, so a code that
 * arrives during a check is kept in a ref and tried if that check fails. After a failure with no
 * other code to try, the cells ask again. Before each of these steps the component asks whether
 * the sheet is still open, since it can close during a request.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Loading, OtpVerifications, Timer, useSmsCode, type OtpHandle } from '@/components';
import { IS_SHORT_SCREEN } from '@/core/constants/device';
import { HttpError } from '@/core/net/transport';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { retrieveVerificationCode } from '@/core/util/texts';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { AUTH_TEXTS } from '../texts';
import type { PasswordStepParams } from '../types';
import { exchangeCode } from './exchangeCode';
import type { SentCode } from './types';

interface Props {
  /** The latest code. Each new one restarts the countdown. */
  sent: SentCode;
  /** Asks the bank for another code. */
  login: () => Promise<void>;
  /** True while the bank is being asked for another code. */
  isSending: boolean;
  /** Whether the sheet is open. False while it is closing. */
  isOpen: () => boolean;
  /**
   * Called only if the exchange yields parameters. When it resolves with undefined, nothing
   * happens here.
   */
  onSignedIn: (passwordStep: PasswordStepParams) => void;
}

/**
 * Sets both the number of cells and the length of the code that is looked for in an SMS.
 */
const CODE_LENGTH = 4;
/**
 * Shown for errors other than HttpError, such as the one that exchangeCode throws when the tokens
 * weren't stored.
 */
const NOT_KEPT =
  'اطلاعات ورود ذخیره نشد. فضای خالی دستگاه را بررسی کنید؛ در مرورگر، کوکی‌ها را هم مجاز کنید. سپس دوباره تلاش کنید.';
const { description, label } = AUTH_TEXTS.fa.confirmationCode;

/**
 * True for statuses 400 to 499, so 400 counts as a wrong code but 500 doesn't. An error without a
 * response counts as 0, so a lost connection isn't blamed on the code.
 */
const isRefusal = (error: unknown) => {
  const status = (error instanceof HttpError && error.response?.status) || 0;
  return status >= 400 && status < 500;
};

const Note = ({ children }: { children: string }) => (
  <CustomText {...SmallPrint} textMessage={children} color={Colors.lightDark} centred />
);

/** Asks for the code from the SMS, which is typed or read by the phone. It is sent as soon as it is complete. */
export const Confirmation = ({ sent, login, isSending, isOpen, onSignedIn }: Props) => {
  const otpTtl = useAppSelector((state) => state.app.others.otpTtl);
  const [smsCode, setSmsCode] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  const cells = useRef<OtpHandle>(null);
  const isMounted = useIsMounted();
  // A function, not a value, because the answer can change during each await.
  const isWanted = () => isMounted.current && isOpen();

  /** The code of an SMS that was read while a mistyped one was being checked. */
  const arrived = useRef<string>(undefined);

  const exchange = async (code: string): Promise<void> => {
    // Forgets the code that is being tried. Otherwise an SMS code that was refused earlier would
    // be sent again after the next typed code fails.
    arrived.current = undefined;
    try {
      const passwordStep = await exchangeCode(sent, code, isWanted);
      if (passwordStep) onSignedIn(passwordStep);
    } catch (error) {
      // The second comparison keeps a code that was both typed and read from being sent twice. The
      // retry runs inside the same lock, and the failure of the first code doesn't clear the
      // cells.
      if (arrived.current && arrived.current !== code && isWanted()) return exchange(arrived.current);
      // The HTTP client has already told the customer of an error from the bank.
      if (!(error instanceof HttpError)) showToast('ورود انجام نشد', NOT_KEPT);
      // Without this reset, an SMS with the same digits would leave the state unchanged, and the
      // cells would get no new value.
      setSmsCode(undefined);
      if (isWanted()) cells.current?.askAgain({ wasWrong: isRefusal(error) });
    }
  };

  const getToken = useLocked(async (code: string) => {
    if (!isWanted()) return;
    setIsLoading(true);
    keyboard.dismiss();
    // Covers a retry too, so the veil stays until the last code is settled. Since exchange handles
    // failed codes itself, the loading flag is reset after them as well.
    await exchange(code);
    setIsLoading(false);
  });

  useSmsCode((sms) => {
    const code = retrieveVerificationCode(sms, CODE_LENGTH);
    if (!code) return;
    setSmsCode(code);
    // Must come before getToken. If the lock is free, exchange clears this at once; if a check is
    // running, getToken is ignored and the code waits here.
    arrived.current = code;
    getToken(code);
  }, sent);

  return (
    <View style={styles.content}>
      <Note>{description}</Note>
      {!!sent.textPhoneNumber && (
        <View style={styles.number}>
          <Note>کد امنیتی به شماره زیر فرستاده شده است.</Note>
          <CustomText
            textMessage={sent.textPhoneNumber}
            color={Colors.secondary}
            fontFamily={IranSans.bold}
            fontSize={FontSize.large}
            writingDirection="ltr"
          />
        </View>
      )}
      <View>
        <CustomText textMessage={label} centred />
        <OtpVerifications
          ref={cells}
          autoFocus
          cellCount={CODE_LENGTH}
          value={smsCode}
          getValue={getToken}
          style={styles.code}
        />
        <Note>کد ارسال شده به صورت پیامک را وارد کنید</Note>
      </View>
      <Timer
        start={sent}
        secondsRemaining={otpTtl}
        buttonLable="ارسال مجدد کد"
        buttonStyle
        onPress={login}
        disable={isLoading || isSending}
      />
      {isLoading && <Loading backgroundColor="transparent" style={styles.veil} />}
    </View>
  );
};

const styles = StyleSheet.create({
  content: {
    gap: IS_SHORT_SCREEN ? SPACE_AROUND.small : SPACE_AROUND.large,
    paddingHorizontal: SPACE_AROUND.medium,
    paddingVertical: IS_SHORT_SCREEN ? SPACE_AROUND.small : SPACE_AROUND.medium,
  },
  number: {
    alignItems: 'center',
    paddingVertical: IS_SHORT_SCREEN ? INNER_CARD_SPACE.xSmall : INNER_CARD_SPACE.large,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.background,
  },
  code: { marginBottom: SPACE_AROUND.xSmall },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
});

/*
 * Draws the first screen from its props alone: the logo in the middle and a card at the bottom
 * that tells how the connection to the bank stands. The card shows one of three states:
 * connecting, failed with a button to try again, or connected. It holds no state itself; the retry
 * goes out through `onRetry` and the outcome comes back as new props.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Logo } from '@/theme/icons';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { validity } from './validity';

interface Props {
  loading: boolean;
  /**
   * Counts only when `loading` is false, so the error gives way to the waiting text during a new
   * attempt.
   */
  failed: boolean;
  /**
   * In seconds. If undefined, the sentence about the SMS code is left out; 0 is a value and would
   * be shown. For example, 120 is told as 2 minutes and 90 as 90 seconds.
   */
  otpTtl: number | undefined;
  onRetry: () => void;
}

export const WelcomeTemplate = ({ loading, failed, otpTtl, onRetry }: Props) => (
  <View style={styles.page}>
    <View role="img" aria-label="تاورو" style={styles.name}>
      <Logo fill={Colors.light} />
    </View>
    <View style={styles.card}>
      {loading && <CustomText textMessage="در حال ارتباط با بانک …" color={Colors.lightDark} />}
      {!loading && failed && (
        <>
          <CustomText textMessage="ارتباط با بانک برقرار نشد." />
          <CustomText
            textMessage="اتصال اینترنت خود را بررسی کنید یا چند لحظه بعد دوباره تلاش کنید."
            color={Colors.lightDark}
            fontFamily={VazirFont.thin}
            fontSize={FontSize.xSmall}
          />
          <Button buttonLabel="تلاش مجدد" onSubmit={onRetry} />
        </>
      )}
      {!loading && !failed && (
        <>
          <CustomText textMessage="ارتباط با بانک برقرار است." />
          {otpTtl !== undefined && (
            <CustomText
              textMessage={`کد پیامکی بانک ${validity(otpTtl)} اعتبار دارد.`}
              color={Colors.lightDark}
              fontFamily={VazirFont.thin}
              fontSize={FontSize.xSmall}
            />
          )}
        </>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', padding: SPACE_AROUND.large, backgroundColor: Colors.primary },
  // In the middle of the page, where it stood before the app had started, whatever the card below says.
  name: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: { gap: INNER_CARD_SPACE.medium, padding: INNER_CARD_SPACE.large, borderRadius: ROUND.medium, backgroundColor: Colors.light },
});

/*
 * Shows the QR picture that came with the route's parameters and offers to share it. Nothing is
 * loaded here: without a picture the page shows a message instead, and its main button just goes
 * back. Sharing first reports an analytics event and then hands the Base64 text to `useShareQr`.
 */
import { StyleSheet } from 'react-native';
import { CustomText, FormContainer, GrayButton, PaymentLayout } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { EmptyList } from '../CardsPage';
import { QrPicture, useShareQr } from './QrPicture';

/** The wallet's own QR code, which others scan to transfer money to it. */
export const ShareQr = ({ route, navigation }: ScreenProps<'shareQr'>) => {
  // The route may be opened without parameters. The empty object keeps the destructuring from
  // throwing, and the page then shows its message.
  const { qr, walletType } = route.params ?? {};
  const base64 = qr?.data;
  const shareQr = useShareQr();

  // Takes the picture as an argument because it is called only from the branch where `base64` is
  // known to be a non-empty string.
  const onShare = (picture: string) => {
    generatingAnalyticEvent(walletType === 'BUSINESS' ? eventNames.shareQrRialBusiness : eventNames.shareQrRial);
    // The promise is deliberately not awaited, as nothing here depends on how the sharing ends.
    void shareQr(picture);
  };

  return (
    <PaymentLayout
      title="اشتراک‌گذاری بارکد"
      hasBack
      button
      buttonLabel="بازگشت به صفحه کیف پول"
      onPress={navigation.goBack}
      contentStyle={styles.page}
    >
      {base64 ? (
        <FormContainer style={styles.card}>
          <CustomText
            textMessage="بارکد کیف پول خود را با دیگران به اشتراک بگذارید و ریال دیجیتال دریافت کنید."
            color={Colors.lightDark}
          />
          <QrPicture base64={base64} />
          <GrayButton label="اشتراک‌گذاری" icon="Upload" iconSize={18} onPress={() => onShare(base64)} />
        </FormContainer>
      ) : (
        <EmptyList message="بارکدی برای این کیف پول دریافت نشده است." />
      )}
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  card: { gap: SPACE_AROUND.medium },
});

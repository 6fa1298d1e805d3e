import { StyleSheet, useWindowDimensions } from 'react-native';
import { ButtonSheet, CustomText, Phrase, type SheetRef } from '@/components';
import { getMoney } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { VazirFont } from '@/theme/fonts';
import { QrPicture, useShareQr } from './QrPicture';

/** A QR code, and the amount for which it was created. */
export interface PurchaseQr {
  base64: string;
  amount: string;
}

export const QRImage = ({ sheet, qr: { base64, amount } }: { sheet: SheetRef; qr: PurchaseQr }) => {
  const shareQr = useShareQr(() => sheet.current?.dismiss());
  // On a short screen the code is smaller, so that it fits into the sheet: a code that is only partly visible can't be
  // scanned.
  const side = useWindowDimensions().height < 720 ? 170 : undefined;
  return (
    <ButtonSheet
      sheet={sheet}
      title="بارکد"
      subtitle="بارکد آماده است."
      height="80%"
      buttonLabel="اشتراک گذاری"
      onButtonPress={() => shareQr(base64)}
    >
      <CustomText thin>
        {'بارکد برای پرداخت هزینه خرید '}
        <Phrase style={styles.amount}>{`(${getMoney(amount)} ریال)`}</Phrase>
        {' توسط مشتری، ساخته شد. مشتری می‌تواند با اسکن این بارکد، خرید خود را پرداخت کند.'}
      </CustomText>
      <QrPicture base64={base64} maxWidth={side} />
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  amount: { color: Colors.secondary, fontFamily: VazirFont.medium },
});

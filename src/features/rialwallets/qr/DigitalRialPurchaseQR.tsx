/*
 * Takes an amount from a merchant, has the server build a QR code for it and shows the result in a
 * sheet. The code is requested for the wallet in the route's parameters, then stored in `qr`, and
 * after a pause the sheet is presented. `amount` follows the input field, while `qr` keeps the
 * last finished code together with its own amount.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AmountField, CustomText, FormContainer, GeneralInfoBox, PaymentLayout, type SheetHandle } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { checkMinimum } from '../amounts';
import { DigitalRialApi } from '../api';
import { QRImage, type PurchaseQr } from './QRImage';

/**
 * The pause between storing a new code and presenting its sheet: two seconds.
 */
const SHEET_DELAY_MS = 2000;

/** Creates a QR code with which a merchant asks for an amount. */
export const DigitalRialPurchaseQR = ({ route, navigation }: ScreenProps<'digitalRialPurchaseQr'>) => {
  const { walletId, walletSize } = route.params;
  // Undefined when the route brought no limits, in which case the field gets no `max`.
  const limits = walletSize?.purchaseQRLimitAmount;
  const sheet = useRef<SheetHandle>(null);
  // Kept as text. An empty field gives `Number('')`, which is 0, so the button stays disabled.
  const [amount, setAmount] = useState('');
  // The amount is stored beside the picture, so editing the field later doesn't change the amount
  // that the sheet names for an existing code.
  const [qr, setQr] = useState<PurchaseQr>({ base64: '', amount: '' });

  const [makeQr, isBusy] = useLockedRequest(async (businessWalletId: string) => {
    keyboard.dismiss();
    // The minimum is checked on pressing rather than while typing, since a half-typed amount is
    // often still too small. The maximum is given to the field itself.
    if (!checkMinimum(amount, limits)) return;
    const { data } = await DigitalRialApi.buyQR({ amount, businessWalletId });
    // Returning before `setQr` keeps the previous code and leaves the sheet closed.
    if (!data?.data) return showToast('بارکد ساخته نشد', 'لطفا دقایقی بعد مجددا تلاش کنید.');
    setQr({ base64: data.data, amount });
    await new Promise<void>((waited) => setTimeout(waited, SHEET_DELAY_MS));
    // The merchant may have left the page during the request or the pause, and the sheet must not
    // open over another page.
    if (navigation.isFocused()) sheet.current?.present();
  });

  return (
    <PaymentLayout
      title="ساخت بارکد"
      hasBack
      button
      buttonLabel="تایید و ساخت"
      onPress={() => makeQr(walletId)}
      disabled={!Number(amount)}
      loading={isBusy}
    >
      <GeneralInfoBox
        scale={0.9}
        message="برای ساخت بارکد (کد QR)، مبلغ را وارد کرده و دکمه «ساخت بارکد» را بزنید؛ سپس بارکد ساخته‌شده را برای صندوقدار یا هر شخص دیگری ارسال کنید. مشتری با اسکن این کد می‌تواند پرداخت خود را به راحتی انجام دهد."
      />
      <FormContainer style={styles.card}>
        <CustomText role="heading" textMessage="مبلغ خرید" color={Colors.primary} />
        <AmountField
          label="مبلغ (ریال)"
          hasIcon={false}
          amount={amount}
          onChange={setAmount}
          max={limits?.max}
          disable={isBusy}
          description={amount && wordifyRialsInTomans(amount)}
        />
      </FormContainer>
      <QRImage sheet={sheet} qr={qr} />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.small },
});

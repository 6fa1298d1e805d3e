/*
 * Displays the stages of paying a merchant's code: scanner, loading indicator, then a sheet with
 * the details and the pay button. The state belongs to the payment object from useMerchantPayment.
 * A scanned text is decoded first, and the sheet opens if the result has a nonzero amount and the
 * page is still in focus; paying then sends the text of that same code.
 */
import { ButtonSheet, CustomText, Details, FormContainer, Loading, Modal, QRScannerLayer } from '@/components';
import { rials } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import type { MerchantQr } from '../types';
import type { MerchantPayment } from './useMerchantPayment';

/**
 * The sheet is rendered before a code has been decoded, so missing details default to an empty
 * object. The fallback to '' keeps String from printing "undefined" for a missing number.
 */
const rowsOf = ({ amount, terminalNumber, shopName, destWalletId }: MerchantQr = {}) => [
  { name: 'مبلغ قابل پرداخت', value: rials(amount) },
  { name: 'شماره پایانه', value: String(terminalNumber ?? '') },
  { name: 'نام پذیرنده', value: shopName },
  { name: 'شماره کیف مقصد', value: String(destWalletId ?? '') },
];

/** The sheet that pays a merchant's QR code, with the scanner and the loading indicator that come before it. */
export const QrCodePaymentDetailModal = ({ payment }: { payment: MerchantPayment }) => (
  <>
    {payment.isScanning && (
      <QRScannerLayer
        buttonLabel=" بازگشت به صفحه کیف پول"
        onCode={payment.onScanSuccess}
        onClose={() => payment.setScanning(false)}
      />
    )}
    <Modal
      modalVisible={payment.isDecoding}
      accessibilityLabel="خواندن بارکد"
      blurEffect={false}
      content={<Loading />}
    />
    <ButtonSheet
      sheet={payment.sheet}
      title="جزئیات پرداخت"
      height={660}
      backgroundColor={Colors.background}
      final
      buttonLabel="تایید و پرداخت"
      onButtonPress={payment.transfer}
      stays
    >
      <CustomText
        textMessage="مبلغ قابل پرداخت و شماره پایانه را بررسی و در صورت تایید، پرداخت را نهایی کنید. (در صورت تایید، مبلغ مورد نظر به صورت ریال دیجیتال از کیف پول شما، به کیف پول فروشنده، منتقل می‌شود.)"
        thin
      />
      <FormContainer>
        <Details
          details={rowsOf(payment.details)}
          titleFlex={1}
          valueFlex={1}
          valueStyle={{ justifyContent: 'flex-end' }}
        />
      </FormContainer>
    </ButtonSheet>
  </>
);

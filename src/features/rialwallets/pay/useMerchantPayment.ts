import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { showToast } from '@/core/toast';
import { isRecord } from '@/core/util/records';
import { DigitalRialApi } from '../api';
import { sendRials } from '../sendRials';
import type { MerchantQr } from '../types';

export type MerchantPayment = ReturnType<typeof useMerchantPayment>;

/** Paying a merchant's QR code. */
export function useMerchantPayment(fromWalletId: string) {
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const [isScanning, setScanning] = useState(false);
  // The text of a QR code and the details that the bank has read from it are kept together, so that the sheet pays the
  // code that it shows.
  const [code, setCode] = useState<{ qrImage: string; details: MerchantQr }>();

  const [onScanSuccess, isDecoding] = useLockedRequest(async (qrImage: string) => {
    if (!qrImage) return;
    const { data: details } = await DigitalRialApi.decodeQr({ image: qrImage });
    if (!isRecord(details) || !Number(details.amount)) return showToast('خطا در ارسال درخواست', 'عکس QR نامعتبر است.');
    setCode({ qrImage, details });
    // A notification may have opened another page meanwhile.
    if (navigation.isFocused()) sheet.current?.present();
  });

  const transfer = () =>
    code &&
    sendRials(DigitalRialApi.transferBusinessDigitalRialBusiness({ fromWalletId, qrImage: code.qrImage }), () =>
      sheet.current?.dismiss(),
    );

  return { sheet, isScanning, setScanning, onScanSuccess, isDecoding, details: code?.details, transfer };
}

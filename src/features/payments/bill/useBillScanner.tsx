import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { BarcodeScanner } from '@/components';
import { useLocked } from '@/core/hooks/useLocked';
import { getCameraPermission } from '@/core/util/deviceRights';
import { back } from '@/platform/back';
import { dialog } from '@/platform/dialog';
import { keyboard } from '@/platform/keyboard';
import { BILL_ID_LENGTH } from './constants';

const WHY = {
  title: 'دسترسی استفاده از دوربین',
  message: 'برای اسکن بارکد نیاز به دسترسی به دوربین می باشد',
  confirm: 'تایید',
  cancel: 'بستن',
};

interface Options {
  hasPayId: boolean;
  /** False: the system asks for the camera permission without an explanation by the app first. */
  explains?: boolean;
  onRead: (billId: string, paymentId: string) => void;
}

/**
 * `scan` asks for the camera permission. From then until a barcode is read, `scanner` is an element to render in place
 * of the form.
 */
export function useBillScanner({ hasPayId, explains = true, onRead }: Options) {
  const [isOpen, setOpen] = useState(false);

  // Also used in a sheet, which belongs to no screen.
  const screen = use(NavigationContext);
  useEffect(() => {
    if (!isOpen) return undefined;
    keyboard.dismiss();
    return back.listen(() => {
      if (screen?.isFocused() === false) return false;
      setOpen(false);
      return true;
    });
  }, [isOpen, screen]);

  const ask = async (request: () => Promise<void>) => {
    if (!explains || (await dialog.ask(WHY))) await request();
  };
  const scan = useLocked(() =>
    getCameraPermission(
      (request) => void ask(request),
      () => setOpen(true),
    ),
  );

  const read = (billId: string, paymentId = '') => {
    setOpen(false);
    if (billId) onRead(billId, hasPayId ? paymentId : '');
  };

  const scanner = isOpen ? (
    <BarcodeScanner barcodeLength={BILL_ID_LENGTH} hasPayId={hasPayId} onBarcodeRead={read} />
  ) : undefined;
  return { scan, scanner };
}

import { useEffect, useRef } from 'react';
import { showToast } from '@/core/toast';
import { readBillBarcode } from './billBarcode';
import { Scanner } from './Scanner';
import type { CodeFormat } from './types';

interface Props {
  /** How many digits the bill's own code has. */
  barcodeLength: number;
  /** The digits after the code are the payment id. */
  hasPayId?: boolean;
  /** Called once: with the ids that were read or, when the customer closes the scanner, with an empty text. */
  onBarcodeRead: (code: string, payId?: string) => void;
}

const FORMATS: readonly CodeFormat[] = ['ean13', 'ean8', 'code93', 'code39', 'code128', 'codabar', 'itf'];

/** How long the customer sees what was read before the scanner closes. */
const REPORT_DELAY_MS = 500;

/** Reads the barcode of a utility bill. */
export const BarcodeScanner = ({ barcodeLength, hasPayId = false, onBarcodeRead }: Props) => {
  const report = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(report.current), []);

  const read = (digits: string) => {
    const bill = readBillBarcode(digits, { barcodeLength, hasPayId });
    if (!bill || report.current) return;
    showToast('اسکن بارکد', `بارکد با موفقیت اسکن شد. شماره بارکد: ${bill.code}`, 'info');
    report.current = setTimeout(() => onBarcodeRead(bill.code, bill.payId), REPORT_DELAY_MS);
  };

  const close = () => {
    clearTimeout(report.current);
    onBarcodeRead('');
  };

  return <Scanner formats={FORMATS} onCode={read} buttonLabel="بستن" onClose={close} />;
};

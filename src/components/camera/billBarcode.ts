import { checkNumberOnly } from '@/core/util/digits';

interface Options {
  /** How many digits the bill's own code has. */
  barcodeLength: number;
  /** The payment id follows the code. */
  hasPayId: boolean;
}

/**
 * The bill id and the payment id in a bill's barcode; undefined if the barcode holds more than digits, and so isn't a
 * bill's.
 */
export function readBillBarcode(digits: string, { barcodeLength, hasPayId }: Options) {
  if (!checkNumberOnly(digits)) return undefined;
  const rest = hasPayId ? digits.slice(barcodeLength) : '';
  // The payment id stays a text, because it may have more digits than a number can hold.
  return { code: digits.slice(0, barcodeLength), payId: rest.replace(/^0+/, '') || '0' };
}

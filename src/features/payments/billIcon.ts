import { Icons } from '@/theme/icons';

/** "WaterBill" for "BILL_WATER". Letter case is ignored, since "BILL_PAYMENTNUMBER" has lost that of "PaymentNumberBill". */
export function billIcon(subType: string | null | undefined): string | undefined {
  const kind = subType?.split('_')[1]?.toLowerCase();
  return kind ? Object.keys(Icons).find((name) => name.toLowerCase() === `${kind}bill`) : undefined;
}

import { Icons } from '@/theme/icons';

/**
 * The name of a bill's icon: "WaterBill" for "BILL_WATER". Letter case is ignored, since the bank writes
 * "BILL_PAYMENTNUMBER" for the icon "PaymentNumberBill".
 */
export function billIcon(subType: string | null | undefined): string | undefined {
  const kind = subType?.split('_')[1]?.toLowerCase();
  return kind ? Object.keys(Icons).find((name) => name.toLowerCase() === `${kind}bill`) : undefined;
}

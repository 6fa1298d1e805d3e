import type { DetailRow, PaymentData } from '@/components';
import type { Id } from '@/core/types/common';

/** What a screen that has prepared a payment hands to the final check. */
export interface PaymentPayload {
  paymentType: 'CHARGE' | 'BILL' | 'PACKAGE_CHARGE' | 'OPEN_DEPOSIT' | 'LOAN_PAYMENT';
  screenTitle: string;
  /** Rials; as a text, digits only. */
  amount?: number | string;
  /** The summary's rows. The request takes its values from fixed positions. */
  data: DetailRow[];
  paymentData: PaymentData;
  /** Of the package, or of the deposit on offer. */
  id?: Id;
  labelSection?: number;
  /** A mid-term bill, for which no direct debit is offered. */
  directDebit?: boolean;
  /** The new deposit opens with an amount. */
  haveAmount?: boolean;
  signers?: { signSerial: Id }[];
  /** Offers to pay another amount than the instalment. */
  showMoreDetail?: boolean;
  /** Offers to save the loan. */
  customSwitch?: boolean;
  detail?: { amount?: number; payableAmount?: number };
}

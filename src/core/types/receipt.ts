import type { Id, Picture } from './common';
import type { Contact } from './contact';

/** Who paid, or who was paid. */
export interface ReceiptParty extends Contact {
  label?: string;
  secondLabel?: string;
  /** The kind of account as it is shown. */
  type?: string;
}

/** What the bank answers to every transfer and payment. Amount and date are texts to show, not values. */
export interface ReceiptRecord {
  /** With "FAILED", "UNKNOWN" or "SUSPENDED" the payment doesn't count as made, although the request succeeded. */
  status?: string;
  message?: string;
  /** The title of the payment's type. The code is `pureType`. */
  type?: string;
  pureType?: string;
  /** Only for a bill, for example "BILL_WATER". */
  pureSubType?: string;
  subType?: string;
  extraInformation?: {
    operatorCode?: string;
    cellNumber?: string;
    billId?: string;
    phoneNumber?: string;
    chargeType?: string;
  } | null;
  amount?: string;
  currency?: string;
  persianAmount?: string;
  transactionDate?: string;
  /** The tracking number. */
  originKey?: string;
  terminalNumber?: string;
  payId?: string | null;
  source?: ReceiptParty | null;
  destination?: ReceiptParty | null;
  extraDescription?: string | null;
  userDescription?: string | null;
  receiptQR?: Picture | null;
  receiptAsText?: string;
  receiptUrl?: string;
  receiptPdfUrl?: string | null;
  /** The contact under which a paid bill was saved. */
  contactId?: Id | null;
}

import type { RelatedRecord } from '@/core/navigation/relatedAction';
import type { Id } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { ReceiptRecord } from '@/core/types/receipt';
import type { StatementRow, Tag } from '@/core/types/transaction';
import type { ChosenTransferType, TransferSource } from '@/core/types/transfer';

export interface ReceiptParams {
  transferDetails: TransactionDetail;
  /** The outcome as the sender saw it. The receipt tells the record's own. */
  status?: string;
  /** Made in this app: title and message go by `type`. Otherwise they are the record's. */
  isTavoro?: boolean;
  type?: string;
  pureType?: string;
  destination?: Contact | null;
  /** Opened from a past transaction: there is a way back, and numbers are masked. */
  backMethod?: boolean;
  // For repeating a transfer.
  source?: TransferSource;
  amount?: number | string;
  transferType?: ChosenTransferType;
}

/** A notification knows the reference and the title only. */
export type TransactionDetailsParams = Partial<
  Pick<
    StatementRow,
    'accountNumber' | 'additionalParams' | 'balance' | 'isTavoro' | 'referenceKey' | 'status' | 'transactionDate'
  >
> & { code?: string; title?: string };

/** The receipt of a past transaction, with what can still be done about it. */
export interface TransactionDetail extends ReceiptRecord {
  /** Tags are saved under this, not under the reference. */
  id?: Id;
  /** Values of TRANSACTIONS_DETAILS_TYPE, in the order of the menu. */
  transactionDetailActionType?: string[] | null;
  /** Rials. */
  pureAmount?: number;
  chargeType?: string | null;
  description?: string | null;
  extraDetails?: (RelatedRecord & { label?: string | null }) | null;
  tags?: Tag[] | null;
}

export interface TransactionsPage<Row> {
  transactions?: Row[];
  hasMoreData?: boolean;
}

/** Dates are the milliseconds of UTC midnight, as decimal text. */
export interface AutomaticTransferRequest {
  /** Rials. */
  amount: number | string;
  sourceAccountNumber: string;
  /** A new order names the number, a saved destination its `contactId`. */
  destination?: string;
  contactId?: Id;
  title?: string;
  type: string;
  nextTransfer: string;
  expirationDate: string;
  oneTime?: boolean;
  periodAmount: number;
  periodicity: 'DAY' | 'MONTH';
  /** The id of the reason. */
  reasonDescription?: Id;
  payId?: string | null;
}

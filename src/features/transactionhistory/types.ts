import type { RelatedRecord } from '@/core/navigation/relatedAction';
import type { Id } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { ReceiptRecord } from '@/core/types/receipt';
import type { StatementRow, Tag } from '@/core/types/transaction';
import type { ChosenTransferType, TransferSource } from '@/core/types/transfer';

export interface ReceiptParams {
  transferDetails: TransactionDetail;
  /** The status that the previous screen knew. The receipt shows that of `transferDetails`. */
  status?: string;
  /**
   * True if the payment was made in this app: `type` then determines the title and the message. Otherwise they are
   * those of the record.
   */
  isTavoro?: boolean;
  type?: string;
  pureType?: string;
  destination?: Contact | null;
  /** True if a past transaction is shown: the receipt then has a back button, and hides parts of the numbers. */
  backMethod?: boolean;
  // These are needed to repeat the transfer.
  source?: TransferSource;
  amount?: number | string;
  transferType?: ChosenTransferType;
}

/** A notification contains only the reference and the title. */
export type TransactionDetailsParams = Partial<
  Pick<
    StatementRow,
    'accountNumber' | 'additionalParams' | 'balance' | 'isTavoro' | 'referenceKey' | 'status' | 'transactionDate'
  >
> & { code?: string; title?: string };

/** The record of a past transaction, with the actions that are still possible. */
export interface TransactionDetail extends ReceiptRecord {
  /** Tags are saved with this id, not with the reference. */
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

/** Dates are UTC midnight, in milliseconds, as strings. */
export interface AutomaticTransferRequest {
  /** Rials. */
  amount: number | string;
  sourceAccountNumber: string;
  /** For a new destination this is its number. A saved one is given by `contactId` instead. */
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

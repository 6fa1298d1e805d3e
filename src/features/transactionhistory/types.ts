import type { Contact } from '@/core/types/contact';
import type { ReceiptRecord } from '@/core/types/receipt';
import type { ChosenTransferType, TransferSource } from '@/core/types/transfer';

export interface ReceiptParams {
  transferDetails: ReceiptRecord;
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

import type { Id } from '@/core/types/common';

interface Transfer {
  /** Rials. */
  amount: number | string;
  userDescription?: string | null;
  /** Whether to add the destination to the saved ones. */
  saveContact: boolean;
  /** The id of the payment's reason. */
  reasonDescription?: Id | null;
}

/** A transfer from a deposit: within the bank, or by PAYA, SATNA or POL. */
export interface AccountTransfer extends Transfer {
  fromAccount: string;
  /** As it is saved: an IBAN with or without its "IR". */
  toAccount: string;
  payId?: string | null;
}

/** Asks for the one-time PIN of one card transfer. */
export interface CardOtpRequest extends Pick<Transfer, 'amount' | 'saveContact'> {
  destCardNo: string;
  sourceCardNo: string;
  cvv2: string;
  /** YYMM. */
  expDate: string;
}

export interface CardTransfer extends Transfer, CardOtpRequest {
  pin: string;
}

/** One run of an automatic transfer, past or waiting. */
export interface AutoTransferRun {
  /** The id of the automatic transfer, which all its runs share. */
  id: Id;
  transactionDate: number | string;
  amount: number;
  type?: { code?: string } | null;
  destination?: { fullName?: string } | null;
  status?: string;
  /** Missing for a run that is waiting. */
  receiptReference?: string | null;
  oneTime?: boolean;
}

export interface AutoTransferPage {
  transactions?: AutoTransferRun[];
  hasMoreData?: boolean;
}

export interface AutoTransferTerms {
  sourceAccountNumber?: string;
  destination?: string;
  expirationDate?: number | string;
  periodicity?: 'DAY' | 'MONTH';
  periodAmount?: number;
}

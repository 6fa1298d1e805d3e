import type { Id } from './common';

/** One booking on an account statement. */
export interface StatementRow {
  type?: { code?: string; desc?: string };
  transactionDate: string | number;
  /** One of the two is 0. */
  transactionAmountDebit: number;
  transactionAmountCredit: number;
  /** The account's balance after the booking. */
  balance?: number | null;
  referenceKey?: string;
  status?: string;
  accountNumber?: string;
  /** Sent back unchanged when the details are requested. */
  additionalParams?: Record<string, unknown>;
  extraInformation?: string;
  /** Missing means that there are details. */
  hasDetail?: boolean;
  /** Made in this app; `tavoroTransaction` tells more. */
  isTavoro?: boolean;
  tavoroTransaction?: {
    type?: string;
    receiptReference?: string;
    status?: string;
    userDescription?: string;
    extraDescription?: string;
  };
}

export interface TransactionWidgetData {
  accountNumber?: string;
  transactions: StatementRow[];
}

/** Totals of the bookings listed; 0 when no list is open. */
export type TransactionSums = { credit: number; debit: number } | 0;

export interface Tag {
  id?: Id;
  name: string;
  /** Missing means grey. */
  color?: string;
  selected?: boolean;
}

/** One transfer, payment or purchase that was made in the app. */
export interface InAppTransferRow {
  type?: { code?: string; desc?: string };
  status?: string;
  destination?: { avatarId?: Id | null; fullName?: string | null } | null;
  /** Rials. */
  amount: number;
  transactionDate: string | number;
  receiptReference?: string;
}

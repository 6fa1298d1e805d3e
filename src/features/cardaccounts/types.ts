import type { ServerDate } from '@/core/util/dates';

/** What proves that the customer holds the card. */
export interface CardProof {
  cvv2: string;
  /** Year and month, two digits each: "0307". */
  expDate: string;
  /** The card's second password. */
  pin: string;
}

export interface StatementRow {
  /** In rials. Negative for a withdrawal. */
  amount?: number;
  /** The balance after this row. */
  available?: number | null;
  transactionTime?: ServerDate;
}

export interface CardStatement {
  currentBalance?: number | null;
  transactions?: StatementRow[];
}

export interface TurnoverRow {
  amount?: number;
  balanceAmount?: number | null;
  documentDateTimeStamp?: ServerDate;
}

export interface CreditInvoice {
  invoiceDate?: string;
  invoiceNo?: number | string;
  customerName?: string;
  backupAccountId?: string;
  subInstId?: string;
  paymentDue?: string;
  lineOfCredit?: number;
  /** The credit that is left. */
  available?: number;
  totalDebt?: number;
  totalPurchase?: number;
  totalPayments?: number;
  debtToLiquidation?: number;
  payedForFees?: number;
  debtForFees?: number;
  minPayment?: number;
  surplusPayment?: number;
}

export interface CreditTransaction {
  /** A Jalali date: "1403/7/9". */
  dateCapture?: string;
  amount?: number;
  /** True if the transaction adds to the debt. */
  debtor?: boolean;
  totalDebt?: number;
  functionCodeDescription?: string;
}

/** Only the first invoice of a period is used. */
export interface CreditPeriod {
  invoices?: { creditInvoice?: CreditInvoice; accountTransactions?: CreditTransaction[] }[];
}

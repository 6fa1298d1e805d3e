import type { Id } from '@/core/types/common';
import type { ServerDate } from '@/core/util/dates';

/** Rials or a count. The bank sends most of them as strings of digits. */
export type Figure = string | number | null;

export interface LoanDetail {
  contractTypeDesc?: string;
  loanSubtypeDesc?: string;
  customerName?: string;
  account?: string;
  loanDateTimeStamp?: ServerDate;
  lastInstallmentMaturityDateTimeStamp?: ServerDate;
  currentMaturityDateTimeStamp?: ServerDate;
  installmentAmount?: Figure;
  /** Due and unpaid, without the penalty. */
  currentInstallmentAmount?: Figure;
  penaltyAmount?: Figure;
  /** The total that is still owed. */
  payableAmount?: Figure;
  /** The fee in rials, although the name says "code". */
  chargeCode?: Figure;
  totalInstallmentsNo?: Figure;
  currentInstalledNo?: Figure;
  loanStatusCode?: number | null;
  /** One of `SETTLEMENT_TYPE`. */
  settlementType?: string | null;
}

export interface Loan {
  loanId: string;
  branchCode?: Figure;
  branchName?: string;
  customerRelationCode?: string | null;
  loanDetail?: LoanDetail | null;
}

/** What anybody may learn about a loan in order to pay for it. Here `currentInstallmentAmount` includes the penalty. */
export type LoanInquiry = Pick<
  LoanDetail,
  'customerName' | 'currentMaturityDateTimeStamp' | 'currentInstallmentAmount' | 'payableAmount'
>;

export interface Contract {
  nidFile: Id;
  title?: string;
}

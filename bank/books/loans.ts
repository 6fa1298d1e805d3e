import { Refusal } from '../http/refusal';
import type { Books } from '.';
import { DAY_MS } from './clock';
import { nameOf, type Customer } from './customers';
import type { Move, Party } from './ledger';

export const MONTH_MS = 30 * DAY_MS;

/** Amounts are rials. */
export type Loan = {
  /** Thirteen digits. The loan's IBAN ends with them. */
  id: string;
  borrower: Customer;
  guarantor?: Customer;
  title: string;
  purpose: string;
  grantedAt: number;
  months: number;
  instalment: number;
  /** The sum of the instalments paid so far, without penalties. */
  repaid: number;
  penalty: number;
  fee: number;
  settlement: 'CANT_SETTLEMENT' | 'READY_FOR_SETTLEMENT' | 'REQUEST_SENT';
  /** Titles of the signed papers. */
  contracts: string[];
};

const unpaid = ({ months, instalment, repaid }: Loan) => months * instalment - repaid;

export const collectedCount = ({ repaid, instalment }: Loan) => Math.floor(repaid / instalment);
export const maturityOf = ({ grantedAt }: Loan, month: number) => grantedAt + month * MONTH_MS;
export const nextInstalment = (loan: Loan) => Math.min(loan.instalment, unpaid(loan));
export const payable = (loan: Loan) => unpaid(loan) + loan.penalty;

/** The amount of a payment if the customer doesn't choose one. */
export const usualPayment = (loan: Loan) => nextInstalment(loan) + loan.penalty;

export function overdue({ grantedAt, months, instalment, repaid }: Loan, now: number): number {
  const matured = Math.min(months, Math.floor((now - grantedAt) / MONTH_MS));
  return Math.max(0, matured * instalment - repaid);
}

export function openLoan({ loans }: Books, id: string): Loan {
  const loan = loans.find((known) => known.id === id);
  if (!loan) throw new Refusal(400, 'LOAN_NOT_FOUND', 'تسهیلات پیدا نشد', 'تسهیلاتی با این شماره وجود ندارد.');
  if (!payable(loan)) throw new Refusal(400, 'LOAN_SETTLED', 'تسهیلات تسویه شده است', 'این تسهیلات بدهی ندارد.');
  return loan;
}

/** Books a payment for a loan. It pays off the penalty first. */
export function repay(
  { ledger }: Books,
  loan: Loan,
  order: { amount: number; from: Party; orderedBy: Customer },
): Move {
  const move = ledger.move({
    ...order,
    kind: 'SELVANE_LOAN',
    to: { number: loan.id, name: nameOf(loan.borrower), contactType: 'SELVANE_LOAN' },
    description: `قسط ${loan.title}`,
    limit: { min: 1, max: payable(loan) },
  });
  const toPenalty = Math.min(order.amount, loan.penalty);
  loan.penalty -= toPenalty;
  loan.repaid += order.amount - toPenalty;
  return move;
}

import type { Books } from '.';
import { Refusal } from '../http/refusal';
import { amountOfBill, billIdOf, isBillPaid, payBill, paymentIdFor, type Bill } from './bills';
import { DAY_MS } from './clock';
import { perCustomer, type Customer } from './customers';
import { savedOf, type DirectDebit, type Saved } from './saved';

const DAYS_UNTIL_DEBITED = 5;

/** The bill of one period of a direct debit. */
export type IssuedBill = Bill & {
  id: number;
  saved: Saved;
  debit: DirectDebit;
  createdDate: number;
  due: number;
  paid?: number;
  canceled?: number;
  status: 'WAITING' | 'PAID' | 'FAILED' | 'CANCELED' | 'OVER_BUDGET' | 'ALREADY_PAID' | 'UNKNOWN';
  attempts: { transactionDate: number; amount: number; status: string; failedReason?: string }[];
};

/** The customer's bills in the order of issue, the oldest first. */
export const issuedBillsOf = perCustomer<IssuedBill[]>(() => []);

export const isOpen = ({ status }: IssuedBill) => ['WAITING', 'FAILED', 'CANCELED', 'OVER_BUDGET'].includes(status);

export function issue(id: number, saved: Saved, debit: DirectDebit, day: number, amount: number): IssuedBill {
  const billId = billIdOf(saved.number);
  return {
    id,
    saved,
    debit,
    billId,
    paymentId: paymentIdFor(billId, amount, Math.floor(day / DAY_MS)),
    createdDate: day,
    due: day + DAYS_UNTIL_DEBITED * DAY_MS,
    status: amount > debit.maxAmount ? 'OVER_BUDGET' : 'WAITING',
    attempts: [],
  };
}

/** Tries to pay the bill and records the attempt, even if it is refused. The refusal is thrown again. */
export function settle({ ledger, clock }: Books, bill: IssuedBill, orderedBy?: Customer): void {
  const attempt = { transactionDate: clock.now(), amount: amountOfBill(bill.paymentId) };
  try {
    payBill(ledger, bill, { account: bill.debit.account, orderedBy });
  } catch (error) {
    if (error instanceof Refusal) bill.attempts.push({ ...attempt, status: 'FAILED', failedReason: error.title });
    throw error;
  }
  bill.attempts.push({ ...attempt, status: 'SUCCESS' });
  Object.assign(bill, { status: 'PAID', paid: attempt.transactionDate, canceled: undefined });
}

function periodAfter({ nextPayment, periodicity, periodAmount }: DirectDebit): number {
  const day = new Date(nextPayment);
  return periodicity === 'DAY'
    ? nextPayment + periodAmount * DAY_MS
    : day.setUTCMonth(day.getUTCMonth() + periodAmount);
}

/**
 * The bank has no timers. Whenever the customer looks at his bills, it issues and pays what has become due since the
 * last time.
 */
export function catchUp(books: Books, customer: Customer): IssuedBill[] {
  const now = books.clock.now();
  const bills = issuedBillsOf(customer);
  for (const saved of savedOf(customer)) {
    const debit = saved.directDebit;
    while (debit && debit.nextPayment <= Math.min(now, debit.expired)) {
      const amount = 800_000 + ((debit.nextPayment / DAY_MS) % 9) * 45_000;
      bills.push(issue(books.nextId(), saved, debit, debit.nextPayment, amount));
      debit.nextPayment = periodAfter(debit);
    }
  }
  for (const bill of bills.filter(isOpen)) {
    if (isBillPaid(books.ledger, bill)) bill.status = 'ALREADY_PAID';
    if (bill.status !== 'WAITING' || bill.due > now) continue;
    try {
      settle(books, bill);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      bill.status = 'FAILED';
    }
  }
  return bills;
}

const waitingBillsOf = (customer: Customer, saved: Saved) =>
  issuedBillsOf(customer).filter((bill) => bill.saved === saved && bill.status === 'WAITING');

/** Starts a direct debit or changes its terms. Bills that are waiting to be paid follow the new terms. */
export function startDirectDebit(customer: Customer, saved: Saved, debit: DirectDebit): void {
  saved.directDebit = debit;
  for (const bill of waitingBillsOf(customer, saved)) {
    bill.debit = debit;
    if (amountOfBill(bill.paymentId) > debit.maxAmount) bill.status = 'OVER_BUDGET';
  }
}

/** Ends a direct debit. Nothing more is withdrawn, not even for bills that have already been issued. */
export function endDirectDebit({ clock }: Books, customer: Customer, saved: Saved): void {
  saved.directDebit = undefined;
  for (const bill of waitingBillsOf(customer, saved))
    Object.assign(bill, { status: 'CANCELED', canceled: clock.now() });
}

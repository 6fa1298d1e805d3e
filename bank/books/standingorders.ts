import { jalaaliMonthLength, toGregorian, toJalaali } from 'jalaali-js';
import type { Books } from '.';
import { Refusal } from '../http/refusal';
import { DAY_MS, HOUR_MS } from './clock';
import { contactsOf } from './contacts';
import type { Customer } from './customers';
import type { Move } from './ledger';
import { isOpenAt, TARIFFS } from './tariffs';
import { transfer, type Transfer } from './transfers';

/** Eight in the morning in Tehran. */
const AFTER_MIDNIGHT_MS = 4.5 * HOUR_MS;

/** A transfer that the bank sends by itself. Its days are their midnights in UTC. */
export type StandingOrder = {
  id: number;
  customer: Customer;
  transfer: Transfer;
  firstDay: number;
  lastDay: number;
  oneTime: boolean;
  periodicity: 'DAY' | 'MONTH';
  periodAmount: number;
  /** How many of its days have been paid, have failed or were left out. */
  passed: number;
  isCancelled?: boolean;
  /** A failed run has the move that it would have been, which is in no ledger. */
  runs: { move: Move; failure?: string }[];
};

/** Months are Persian and counted from the first day, so the 31st comes back after a shorter month. */
function monthsAfter(day: number, months: number): number {
  const date = new Date(day);
  const { jy, jm, jd } = toJalaali(date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate());
  const [year, month] = [jy + Math.floor((jm - 1 + months) / 12), ((jm - 1 + months) % 12) + 1];
  const { gy, gm, gd } = toGregorian(year, month, Math.min(jd, jalaaliMonthLength(year, month)));
  return Date.UTC(gy, gm - 1, gd);
}

/** When the next run falls due; never, if the order has ended. A way that is closed then sends on its next open day. */
export function nextRunOf(order: StandingOrder): number | undefined {
  const { firstDay, lastDay, oneTime, periodicity, periodAmount, passed, isCancelled } = order;
  const periods = passed * periodAmount;
  const day = periodicity === 'DAY' ? firstDay + periods * DAY_MS : monthsAfter(firstDay, periods);
  if (isCancelled || day > lastDay || (oneTime && passed > 0)) return undefined;
  let time = day + AFTER_MIDNIGHT_MS;
  while (!isOpenAt(TARIFFS[order.transfer.way], time)) time += DAY_MS;
  return time;
}

/** Takes the mark off the saved destination of an order that has ended. */
function unmarkIfEnded(order: StandingOrder): void {
  const contact = contactsOf(order.customer).find(({ automaticTransfer }) => automaticTransfer?.id === order.id);
  if (contact && nextRunOf(order) === undefined) contact.automaticTransfer = null;
}

export function passRun(order: StandingOrder): void {
  order.passed++;
  unmarkIfEnded(order);
}

export function cancel(order: StandingOrder): void {
  order.isCancelled = true;
  unmarkIfEnded(order);
}

/** Pays the next run, or refuses and leaves it waiting. */
export function payRun(books: Books, order: StandingOrder, at = books.clock.now()): void {
  order.runs.push({ move: transfer(books, order.customer, order.transfer, at) });
  passRun(order);
}

export function failedRun(books: Books, { way, from, to, amount }: Transfer, at: number, failure: string) {
  const reference = String(502_900_000_000 + books.nextId());
  return { move: { kind: way, from, to, amount, at, reference }, failure };
}

/** The bank runs no timers: before it serves a customer it books what has fallen due, each run at its own time. */
export function runWhatIsDue(books: Books): void {
  const now = books.clock.now();
  for (;;) {
    const [due] = books.standingOrders
      .map((order) => ({ order, at: nextRunOf(order) ?? Infinity }))
      .filter(({ at }) => at <= now)
      .sort((one, other) => one.at - other.at);
    if (!due) return;
    try {
      payRun(books, due.order, due.at);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      due.order.runs.push(failedRun(books, due.order.transfer, due.at, error.message));
      passRun(due.order);
    }
  }
}

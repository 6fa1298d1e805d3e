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

/** A transfer that the bank makes automatically. Days are given as the time of their midnight in UTC. */
export type StandingOrder = {
  id: number;
  customer: Customer;
  transfer: Transfer;
  firstDay: number;
  lastDay: number;
  oneTime: boolean;
  periodicity: 'DAY' | 'MONTH';
  periodAmount: number;
  /** The number of due dates that are over, whether the transfer was made, failed or was skipped. */
  passed: number;
  isCancelled?: boolean;
  /** For a failed transfer, `move` is what would have been booked. It isn't in the ledger. */
  runs: { move: Move; failure?: string }[];
};

/**
 * Adds months of the Persian calendar. They are always counted from the first day, so that after a shorter month the
 * 31st is used again.
 */
function monthsAfter(day: number, months: number): number {
  const date = new Date(day);
  const { jy, jm, jd } = toJalaali(date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate());
  const [year, month] = [jy + Math.floor((jm - 1 + months) / 12), ((jm - 1 + months) % 12) + 1];
  const { gy, gm, gd } = toGregorian(year, month, Math.min(jd, jalaaliMonthLength(year, month)));
  return Date.UTC(gy, gm - 1, gd);
}

/**
 * When the next transfer is due; undefined if the order has ended. If the transfer system is closed then, the money is
 * sent on its next open day.
 */
export function nextRunOf(order: StandingOrder): number | undefined {
  const { firstDay, lastDay, oneTime, periodicity, periodAmount, passed, isCancelled } = order;
  const periods = passed * periodAmount;
  const day = periodicity === 'DAY' ? firstDay + periods * DAY_MS : monthsAfter(firstDay, periods);
  if (isCancelled || day > lastDay || (oneTime && passed > 0)) return undefined;
  let time = day + AFTER_MIDNIGHT_MS;
  while (!isOpenAt(TARIFFS[order.transfer.way], time)) time += DAY_MS;
  return time;
}

/** When an order has ended, its saved destination is no longer marked as having a standing order. */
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

/** Makes the next transfer. If it is refused, it stays due. */
export function payRun(books: Books, order: StandingOrder, at = books.clock.now()): void {
  order.runs.push({ move: transfer(books, order.customer, order.transfer, at) });
  passRun(order);
}

export function failedRun(books: Books, { way, from, to, amount }: Transfer, at: number, failure: string) {
  const reference = String(502_900_000_000 + books.nextId());
  return { move: { kind: way, from, to, amount, at, reference }, failure };
}

/**
 * The bank has no timers. Before it answers a customer, it makes all transfers that have become due since the last
 * request, each dated with the time when it was due.
 */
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

import type { StatementRow } from '@/core/types/transaction';
import { miladitoShamsi, type ServerDate } from '@/core/util/dates';
import { isAmount } from '@/core/util/money';

export interface Dated {
  transactionDate?: ServerDate;
}

export interface Day<Row> {
  /** "2024-03-20"; empty for rows without a date. */
  title: string;
  data: readonly Row[];
}

export const jalaliDay = (date: ServerDate) => miladitoShamsi(date, 'jYYYY/jM/jD');

/** The newest and the oldest day of a list, as "2024-03-20". */
export function rangeOf(days: readonly Day<unknown>[]) {
  const dated = days.map(({ title }) => title).filter(Boolean);
  const [newest, oldest] = [dated[0], dated.at(-1)];
  return newest && oldest ? { newest, oldest } : undefined;
}

/**
 * A transaction that is made while the pages are loading moves the last row of one page to the next, where it would
 * appear again. It is left out there.
 */
export function withoutRepeats<Row>(
  pages: readonly (readonly Day<Row>[])[],
  identityOf: (row: Row) => string | undefined,
): Day<Row>[] {
  const earlier = new Set<string | undefined>();
  return pages.flatMap((page) => {
    const days = page.map(({ title, data }) => ({ title, data: data.filter((row) => !earlier.has(identityOf(row))) }));
    for (const { data } of days) for (const row of data) earlier.add(identityOf(row));
    earlier.delete(undefined);
    return days.filter(({ data }) => data.length);
  });
}

/**
 * Identifies a transaction. A transfer and its fee can have the same reference and time, but not the same balance
 * afterwards.
 */
export const bookingOf = ({ referenceKey, transactionDate, balance }: StatementRow) =>
  referenceKey && isAmount(balance) ? `${referenceKey} ${transactionDate} ${balance}` : undefined;

export function sumsOf(days: readonly Day<StatementRow>[]) {
  const sums = { credit: 0, debit: 0 };
  for (const { transactionAmountCredit, transactionAmountDebit } of days.flatMap(({ data }) => data)) {
    const credit = Number(transactionAmountCredit);
    if (credit) sums.credit += credit;
    else sums.debit += Number(transactionAmountDebit) || 0;
  }
  return sums;
}

import type { Books } from '../books';
import { DAY_MS } from '../books/clock';
import type { Customer } from '../books/customers';
import { failedRun } from '../books/standingorders';
import { OUTSIDERS } from './month';

/**
 * The order that paid the rent in the past. It has been cancelled, because an active one would move money whenever a
 * test advances the clock.
 */
export function seedStandingOrders(books: Books, customer: Customer): void {
  const rents = books.ledger.moves.filter(({ orderedBy, to }) => orderedBy === customer && to === OUTSIDERS.landlord);
  const [first] = rents;
  if (!first) return;
  const transfer = { way: 'PAYA', from: first.from, to: first.to, amount: first.amount } as const;
  const dayBeforeSalary = first.at - DAY_MS;
  const firstDay = dayBeforeSalary - (dayBeforeSalary % DAY_MS);
  const runs = [
    failedRun(books, transfer, dayBeforeSalary, 'موجودی قابل برداشت این سپرده برای این مبلغ کافی نیست.'),
    ...rents.map((move) => ({ move })),
  ];
  books.standingOrders.push({
    id: books.nextId(),
    customer,
    transfer,
    firstDay,
    lastDay: firstDay + 365 * DAY_MS,
    oneTime: false,
    periodicity: 'MONTH',
    periodAmount: 1,
    passed: runs.length,
    isCancelled: true,
    runs,
  });
}

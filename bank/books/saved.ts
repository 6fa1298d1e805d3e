import type { Books } from '.';
import { perCustomer, type Customer } from './customers';
import type { Account } from './ledger';

/**
 * The customer's permission to pay a saved bill from a deposit automatically. Days are given as the time of their
 * midnight in UTC.
 */
export type DirectDebit = {
  id: number;
  account: Account;
  maxAmount: number;
  expired: number;
  nextPayment: number;
  periodicity: 'DAY' | 'MONTH';
  periodAmount: number;
};

/** A bill, a mobile number, somebody's loan or a number plate that the customer keeps at hand. */
export type Saved = {
  id: number;
  contactType: string;
  number: string;
  title: string;
  /** The kind of bill, such as "BILL_WATER", or the operator of a mobile number. */
  subType?: string;
  owner?: string;
  directDebit?: DirectDebit;
  /** What the customer filled in for the last inquiry about a number plate. */
  data?: Readonly<Record<string, unknown>>;
};

export const savedOf = perCustomer<Saved[]>(() => []);

export const findSaved = (customer: Customer, { contactType, number }: Pick<Saved, 'contactType' | 'number'>) =>
  savedOf(customer).find((saved) => saved.contactType === contactType && saved.number === number);

/** Saves an item. If it has already been saved, it keeps its title. */
export function save(books: Books, customer: Customer, item: Omit<Saved, 'id'>): Saved {
  const known = findSaved(customer, item);
  if (known) return known;
  const saved = { ...item, id: books.nextId() };
  savedOf(customer).push(saved);
  return saved;
}

import type { Books } from '.';
import { perCustomer, type Customer } from './customers';
import type { Account } from './ledger';

/** The customer's leave to pay a saved bill from a deposit. Days are the milliseconds of their midnight in UTC. */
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
  /** "BILL_WATER"; the operator of a mobile number. */
  subType?: string;
  owner?: string;
  directDebit?: DirectDebit;
  /** What a plate was last inquired with. */
  data?: Readonly<Record<string, unknown>>;
};

export const savedOf = perCustomer<Saved[]>(() => []);

export const findSaved = (customer: Customer, { contactType, number }: Pick<Saved, 'contactType' | 'number'>) =>
  savedOf(customer).find((saved) => saved.contactType === contactType && saved.number === number);

/** Saves it, unless it is saved already: then it keeps its title. */
export function save(books: Books, customer: Customer, item: Omit<Saved, 'id'>): Saved {
  const known = findSaved(customer, item);
  if (known) return known;
  const saved = { ...item, id: books.nextId() };
  savedOf(customer).push(saved);
  return saved;
}

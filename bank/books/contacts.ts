import { perCustomer } from './customers';
import type { Party } from './ledger';

export type Contact = Party & {
  id: number;
  /** The customer's own name for it. */
  title?: string;
  /** The standing order that pays it. */
  automaticTransfer?: { id: number } | null;
};

/** People to whom the customer has sent money before. */
export const contactsOf = perCustomer<Contact[]>(() => []);

import { perCustomer } from './customers';
import type { Party } from './ledger';

export type Contact = Party & {
  id: number;
  /** The customer's own name for the destination. */
  title?: string;
  /** The standing order that sends money there. */
  automaticTransfer?: { id: number } | null;
};

/** People to whom the customer has sent money before. */
export const contactsOf = perCustomer<Contact[]>(() => []);

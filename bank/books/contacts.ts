import { perCustomer } from './customers';
import type { Party } from './ledger';

export type Contact = Party & { id: number; /** The customer's own name for it. */ title?: string };

/** People to whom the customer has sent money before. */
export const contactsOf = perCustomer<Contact[]>(() => []);

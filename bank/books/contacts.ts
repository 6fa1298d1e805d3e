import { perCustomer } from './customers';
import type { Party } from './ledger';

export type Contact = Party & { id: number };

/** People to whom the customer has sent money before. */
export const contactsOf = perCustomer<Contact[]>(() => []);

import type { Id } from '../types/common';
import type { Contact } from '../types/contact';
import { CONTACTS, pathTo } from './endpoints';
import { HttpService } from './HttpService';

/** For a saved contact of any kind: an account to pay to, a bill, a telephone number. */
export const contactCalls = {
  updateContacts: (contact: Contact, id: Id) => HttpService.patch(pathTo(CONTACTS, id), contact),
  deleteContacts: (id: Id) => HttpService.delete(pathTo(CONTACTS, id)),
};

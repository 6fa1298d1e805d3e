import type { Contact, DestinationGroup } from '@/core/types/contact';
import { holdsText } from '@/core/util/digits';
import { isSameNumber, withoutIR } from '../account';

/** Groups without contacts are left out. */
export const withContacts = (groups: DestinationGroup[], contactsOf: (group: DestinationGroup) => Contact[]) =>
  groups.map((group) => ({ ...group, data: contactsOf(group) })).filter(({ data }) => data.length > 0);

/**
 * Searches by owner and by number: all accounts of an owner whose name contains the text, and any other account whose
 * number does.
 */
export const sortBasedOnInputValue = (groups: DestinationGroup[], text: string) =>
  withContacts(groups, ({ owner, data }) =>
    holdsText(owner, text) ? data : data.filter(({ number }) => withoutIR(number).includes(text)),
  );

export const withoutNumber = (groups: DestinationGroup[], hidden?: string) =>
  withContacts(groups, ({ data }) => data.filter(({ number }) => !isSameNumber(number, hidden)));

/** A contact that is renamed or deleted. It is shown before the bank has answered. */
export interface BookChange {
  contact: Contact;
  /** Only what changes: the rest may be outdated by then. Null deletes the contact. */
  becomes: Partial<Contact> | null;
}

// Owners can have the same name, and the customer's own accounts can have the same ids as contacts.
const isSameContact = (one: Contact, other: Contact) => one.id === other.id && one.number === other.number;

export const groupOf = (groups: DestinationGroup[], contact: Contact) =>
  groups.find(({ data }) => data.some((other) => isSameContact(other, contact)));

export const applyChange = (groups: DestinationGroup[], { contact, becomes }: BookChange) =>
  withContacts(groups, ({ data }) =>
    data.flatMap((other) => (isSameContact(other, contact) ? (becomes ? { ...other, ...becomes } : []) : other)),
  );

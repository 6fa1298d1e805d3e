import type { ContactType } from '../constants/transfers';
import type { Card } from './card';
import type { Bank, Id } from './common';
import type { DepositDetail } from './deposit';

/** A saved source or destination: an account, a bill, a phone number. */
export interface Contact {
  id?: Id;
  title?: string;
  /** Digits only; an IBAN may come without its "IR". */
  number: string;
  contactType: ContactType;
  /** The kind of a bill, for example "BILL_WATER". */
  subType?: string;
  bank?: Bank;
  avatarId?: Id | null;
  /** The automatic transfer to this account, if there is one. */
  automaticTransfer?: { id?: Id } | null;
  billInquiry?: { id?: Id } | null;
  /** The holder, when the contact was read from a finished transfer or chosen from a list. */
  fullName?: string;
}

/** One of the customer's own accounts, handed over as the source or the destination of a transfer. */
export type OwnAccount = (Card | DepositDetail) & Pick<Contact, 'number' | 'contactType' | 'avatarId'>;

/** The destinations of one owner, as the bank sends them. */
export interface DestinationOwner {
  owner?: string;
  /** These are the customer's own accounts. */
  mySelf?: boolean;
  avatarId?: Id | null;
  contacts: Contact[];
}

/** The destinations of one owner, as a section of a list. */
export interface DestinationGroup extends Omit<DestinationOwner, 'contacts'> {
  data: Contact[];
}

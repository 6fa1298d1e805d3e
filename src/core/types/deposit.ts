import type { Bank, Branch, Id, ListPair } from './common';

export interface Deposit {
  id: Id;
  accountNumber: string;
  title?: string;
  type?: { name?: string };
  currentBalance?: number | null;
  availableBalance?: number | null;
  businessFlag?: boolean;
  status?: string;
  bank?: Bank;
}

export interface DepositList extends ListPair<Deposit> {
  /** How many favourites the customer may have. */
  filterMaxLength?: number;
}

export interface BlockedAmount {
  amount: number;
  description?: string;
  timestamp?: number;
  // These fields are sent back unchanged when the amount is released.
  date?: unknown;
  days?: unknown;
  type?: unknown;
  time?: unknown;
  userId?: unknown;
}

export interface DepositDetail {
  id: Id;
  accountNumber: string;
  title?: string;
  /** First and last name of the owner. */
  name?: string;
  family?: string;
  /** The owner's full name. */
  owner?: string;
  shaba?: string;
  favorite?: boolean;
  status?: string;
  businessFlag?: boolean;
  accountType?: { code?: string; name?: string };
  currentBalance?: number;
  /** What can be withdrawn; may be below zero. */
  availableBalance?: number;
  blockBalance?: number;
  blockingList?: BlockedAmount[];
  withdrawable?: boolean;
  canBeWithDrawable?: boolean;
  relatedCardPan?: string | null;
  branch?: Branch;
  bank?: Bank;
}

export interface DepositWidgetData {
  accountList?: Deposit[];
}

import type { CardStatus, SELVANE_TYPE_CARD } from '../constants/cards';
import type { ValueOf } from '../constants/valueOf';
import type { Bank, Branch, Id, ListPair } from './common';

/** The cards in a list have only the fields up to `owner`. */
export interface Card {
  id: Id;
  pan: string;
  /** The customer's own name for the card. */
  title?: string;
  status?: { name?: CardStatus };
  bank?: Bank;
  currentBalance?: number | null;
  /** Each has two digits, in the Jalali calendar. */
  expireMonth?: string;
  expireYear?: string;
  /** Belongs to the bank's loyalty plan. */
  isSelvaneDaranCard?: boolean;
  color?: string | null;
  template?: string | null;
  cardImagePath?: string | null;
  owner?: string;
  mainType?: { code?: ValueOf<typeof SELVANE_TYPE_CARD> };
  isBankCard?: boolean;
  accountNumber?: string;
  shaba?: string;
  availableBalance?: number | null;
  favorite?: boolean;
  branch?: Branch;
}

export interface CardList extends ListPair<Card> {
  /** The banks of the customer's cards: the first six digits and a logo. */
  filters?: { value: string; logo?: Bank['logo'] }[];
  /** How many favourites the customer may have. */
  filterMaxLength?: number;
}

/** What the customer fills in to add or change a card. */
export interface CardForm {
  pan: string;
  expireMonth: string;
  expireYear: string;
  color?: string;
  title?: string;
}

export interface CardWidgetData {
  cardList?: Card[];
  /** Cards that the bank is still making. */
  pendingCards?: { status?: string; cardImagePath?: string | null }[];
}

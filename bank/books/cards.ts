import type { Customer } from './customers';
import type { Account } from './ledger';

export type Card = {
  id: number;
  holder: Customer;
  pan: string;
  title: string;
  /** Persian year and month, two digits each. */
  expireYear: string;
  expireMonth: string;
  color?: string;
  /** What only the bank knows; a card of another bank that the customer has added has none of it. */
  own?: {
    account: Account;
    kind: 'MAIN_CARD' | 'CASH_CARD' | 'CREDIT_CARD' | 'GIFT_CARD' | 'BON_CARD' | 'MIRVO_CARD' | 'TANKHAH_CARD';
    status: 'ACTIVE' | 'BLOCK' | 'EMBOSSING' | 'SENT_FOR_CARD_ISSUE' | 'WARM';
    cvv2: string;
    pin: string;
    inLoyaltyPlan?: boolean;
    /** The holder has taken it off his list. The card itself still works. */
    unlisted?: boolean;
  };
};

/** Of most seeded cards, and what other banks take for all of theirs. */
export const USUAL_SECRETS = { cvv2: '123', pin: '1234567' };

import type { Customer } from './customers';
import type { Account } from './ledger';

export type Card = {
  id: number;
  holder: Customer;
  pan: string;
  title: string;
  /** Year and month in the Persian calendar, two digits each. */
  expireYear: string;
  expireMonth: string;
  color?: string;
  /** Known for this bank's own cards only. Cards of other banks, which the customer has added, don't have it. */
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

/** The CVV2 and PIN of most example cards, and of all cards from other banks. */
export const USUAL_SECRETS = { cvv2: '123', pin: '1234567' };

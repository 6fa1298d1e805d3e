import type { Card } from './cards';
import { perCustomer, type Customer } from './customers';

/** The cards that a customer has ordered in the app. */
export const orderedCardsOf = perCustomer((): Card[] => []);

export const pendingCardsOf = (customer: Customer) =>
  orderedCardsOf(customer).filter(({ own }) => own?.status === 'SENT_FOR_CARD_ISSUE');

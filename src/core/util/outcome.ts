import { TRANSACTIONS_STATE } from '../constants/transactions';

export type Outcome = keyof typeof TRANSACTIONS_STATE;

/** A suspended payment may still be carried out. If it were shown as failed, the customer might pay again. */
const OUTCOMES = new Map<unknown, Outcome>([
  ['SUCCESS', 'SUCCESS'],
  ['SUCCESSFUL', 'SUCCESS'],
  ['FAILED', 'FAILED'],
  ['ROLLED_BACK', 'FAILED'],
  ['UNKNOWN', 'UNKNOWN'],
  ['SUSPENDED', 'UNKNOWN'],
]);

/** What a transaction's status means for the customer. Undefined if the app doesn't know the status. */
export const outcomeOf = (status: unknown) => OUTCOMES.get(status);

/**
 * What the status of a past transaction means. One that the app doesn't know is neither a success, which could hide a
 * failure, nor a failure, after which the customer might pay again.
 */
export const pastOutcomeOf = (status: unknown): Outcome => outcomeOf(status) ?? 'UNKNOWN';

/**
 * What the bank's answer to a payment says. The bank has accepted the order, so the payment is made unless the status
 * says otherwise.
 */
export const answeredOutcomeOf = (status: unknown): Outcome => outcomeOf(status) ?? 'SUCCESS';

/** The picture, title and colour for the status of a past transaction. */
export const stateOf = (status: unknown) => TRANSACTIONS_STATE[pastOutcomeOf(status)];

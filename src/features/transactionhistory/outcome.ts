import { TRANSACTIONS_STATE } from '@/core/constants/transactions';

export type Outcome = keyof typeof TRANSACTIONS_STATE;

/** A suspended payment may still be carried out. If it were shown as failed, the customer might pay again. */
const OUTCOMES = new Map<unknown, Outcome>([
  ['SUCCESS', 'SUCCESS'],
  ['FAILED', 'FAILED'],
  ['UNKNOWN', 'UNKNOWN'],
  ['SUSPENDED', 'UNKNOWN'],
]);

/** What a transaction's status means for the customer. Undefined if the app doesn't know the status. */
export const outcomeOf = (status: string | null | undefined) => OUTCOMES.get(status);

/** What the status of a past transaction means. A status that the app doesn't know is never shown as a success. */
export const pastOutcomeOf = (status: string | null | undefined): Outcome =>
  status ? (outcomeOf(status) ?? 'FAILED') : 'UNKNOWN';

const UNLISTED = { ...TRANSACTIONS_STATE.FAILED, title: 'تراکنش ناموفق', color: 'gold' } as const;

/** The picture, title and colour for the status of a past transaction. */
export const stateOf = (status: string | null | undefined) =>
  status && !outcomeOf(status) ? UNLISTED : TRANSACTIONS_STATE[pastOutcomeOf(status)];

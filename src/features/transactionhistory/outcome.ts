import { TRANSACTIONS_STATE } from '@/core/constants/transactions';

export type Outcome = keyof typeof TRANSACTIONS_STATE;

/** A suspended payment may still be carried out: calling it failed would invite a second one. */
const OUTCOMES = new Map<unknown, Outcome>([
  ['SUCCESS', 'SUCCESS'],
  ['FAILED', 'FAILED'],
  ['UNKNOWN', 'UNKNOWN'],
  ['SUSPENDED', 'UNKNOWN'],
]);

/** What the status of a transaction means for the customer; nothing, for a status that the app doesn't know. */
export const outcomeOf = (status: string | null | undefined) => OUTCOMES.get(status);

/** The same for a past transaction, which is never called done on a guess. */
export const pastOutcomeOf = (status: string | null | undefined): Outcome =>
  status ? (outcomeOf(status) ?? 'FAILED') : 'UNKNOWN';

const UNLISTED = { ...TRANSACTIONS_STATE.FAILED, title: 'تراکنش ناموفق', color: 'gold' } as const;

/** Picture, title and colour of a past transaction's status. */
export const stateOf = (status: string | null | undefined) =>
  status && !outcomeOf(status) ? UNLISTED : TRANSACTIONS_STATE[pastOutcomeOf(status)];

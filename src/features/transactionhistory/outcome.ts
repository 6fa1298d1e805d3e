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

const UNLISTED = { ...TRANSACTIONS_STATE.FAILED, title: 'تراکنش ناموفق', color: 'gold' } as const;

/** Picture, title and colour of a past transaction's status. */
export function stateOf(status: string | null | undefined) {
  const outcome = status ? outcomeOf(status) : 'UNKNOWN';
  return outcome ? TRANSACTIONS_STATE[outcome] : UNLISTED;
}

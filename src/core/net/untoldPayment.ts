import { UNTOLD_PAYMENT } from '../constants/storageKeys';
import { emitEvent, Events } from '../events';
import { session } from '../session';
import { forgetOwn, mergeOwn, readOwn } from '../storage/ownRecords';
import { changes } from './changes';

/** Those who have paid since the app started. What became of that, this run of the app tells itself. */
const payers = new Set<string | undefined>();

/**
 * Remembers on the device that a payment was sent, until its payer knows the outcome: before that the app may be ended,
 * or the page reloaded by an impatient customer, who would then pay again.
 */
export const untoldPayment = {
  note: (payer: string | undefined, howToCheck = '') => {
    payers.add(payer);
    return mergeOwn(UNTOLD_PAYMENT, { howToCheck }, payer);
  },
  forget: (payer: string | undefined) => forgetOwn(UNTOLD_PAYMENT, payer),
  /** To be called after every sign-in and unlock: warns of a payment from before a new start, or from a closed tab. */
  warnOfEarlier: async () => {
    const payer = session.customer();
    if (payers.has(payer)) return;
    const { howToCheck } = await readOwn(UNTOLD_PAYMENT, payer);
    if (typeof howToCheck !== 'string') return;
    changes.note({ isLost: true });
    emitEvent(Events.paymentUnknown, { payer, howToCheck: howToCheck || undefined });
  },
};

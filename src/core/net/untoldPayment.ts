import { UNTOLD_PAYMENT } from '../constants/storageKeys';
import { emitEvent, Events } from '../events';
import { session } from '../session';
import { forgetOwn, mergeOwn, readOwn } from '../storage/ownRecords';
import { changes } from './changes';

/** Those who have signed in since the app started. What is noted after that, this run of the app tells itself. */
const met = new Set<string | undefined>();

/**
 * Remembers on the device that a payment was sent, until its payer knows the outcome: before that the app may be ended,
 * or the page reloaded by an impatient customer, who would then pay again.
 */
export const untoldPayment = {
  note: (payer: string | undefined, howToCheck = '') => mergeOwn(UNTOLD_PAYMENT, { howToCheck }, payer),
  forget: (payer: string | undefined) => forgetOwn(UNTOLD_PAYMENT, payer),
  /** To be called after every sign-in: warns of a payment that was made before the app was started. */
  warnOfEarlier: async () => {
    const payer = session.customer();
    if (met.has(payer)) return;
    met.add(payer);
    const { howToCheck } = await readOwn(UNTOLD_PAYMENT, payer);
    if (typeof howToCheck !== 'string') return;
    changes.note({ isLost: true });
    emitEvent(Events.paymentUnknown, { payer, howToCheck: howToCheck || undefined });
  },
};

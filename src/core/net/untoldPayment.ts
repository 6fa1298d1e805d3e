import { UNTOLD_PAYMENT } from '../constants/storageKeys';
import { emitEvent, Events } from '../events';
import { session } from '../session';
import { forgetOwn, mergeOwn, readOwn } from '../storage/ownRecords';

/** The customers who wait for a verdict. Two only if one signs in while the payment of another is on its way. */
export const payers = new Set<string | undefined>();

/**
 * Remembers on the device that a payment was sent, until its payer knows the outcome or has confirmed the warning. Until
 * then the app may be ended, the page reloaded by an impatient customer, or somebody else sign in, and the payer would
 * pay again.
 */
export const untoldPayment = {
  note: (payer: string | undefined, howToCheck = '') => mergeOwn(UNTOLD_PAYMENT, { howToCheck }, payer),
  forget: (payer: string | undefined) => forgetOwn(UNTOLD_PAYMENT, payer),
  /** To be called after every sign-in and unlock. Of a payment that is still on its way, `sendMoney` tells later. */
  warn: async () => {
    const payer = session.customer();
    if (payers.has(payer)) return;
    const { howToCheck } = await readOwn(UNTOLD_PAYMENT, payer);
    if (typeof howToCheck !== 'string' || session.customer() !== payer) return;
    emitEvent(Events.paymentUnknown, howToCheck);
  },
};

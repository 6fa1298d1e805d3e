let open = false;
let ended = 0;
let customer = 0;
let waiting: (() => void) | undefined;
const listeners = new Set<() => void>();

/**
 * Whether the customer has signed in since the app started or was last locked. A stored token is no proof of that:
 * whatever comes from outside and wants to open a screen goes through `whenOpen`.
 */
export const session = {
  isOpen: () => open,
  /** The first screen behind the sign-in stands: what has waited for it may open its own. */
  open: () => {
    open = true;
    const work = waiting;
    waiting = undefined;
    work?.();
  },
  /** At once, or after the next sign-in. Of several that wait only the newest is done. */
  whenOpen: (work: () => void) => {
    if (open) work();
    else waiting = work;
  },
  /** The customer was away and has to show that they are still the same. All that they have begun goes on. */
  lock: () => {
    open = false;
  },
  /** The customer has to sign in from the start. */
  close: () => {
    open = false;
    ended += 1;
  },
  /** The next one may be somebody else: what is still on its way for this customer reaches nobody. */
  end: () => {
    customer += 1;
    session.close();
    for (const forget of listeners) forget();
  },
  customer: () => customer,
  /** Another number means that whoever asked for something before may not be who is here now. */
  number: () => ended,
  /** For what is known of the customer outside the store. Gives what takes the listener away again. */
  onEnd: (forget: () => void) => {
    listeners.add(forget);
    return () => void listeners.delete(forget);
  },
};

let open = false;
let signInCount = 0;
let customerCount = 0;
let waiting: (() => void) | undefined;
const listeners = new Set<() => void>();

/**
 * Whether the customer has signed in since the app started or was last locked. A stored token is no proof of that:
 * whatever comes from outside and wants to open a screen goes through `whenOpen`.
 */
export const session = {
  isOpen: () => open,
  /** Called once the first screen behind the sign-in is mounted; runs the callback that waits in `whenOpen`. */
  open: () => {
    open = true;
    const work = waiting;
    waiting = undefined;
    work?.();
  },
  /** Runs `work` at once, or after the next sign-in. Of several that wait only the newest is run. */
  whenOpen: (work: () => void) => {
    if (open) work();
    else waiting = work;
  },
  /** The customer was away and has to give the password again. Screens and requests that they began go on. */
  lock: () => {
    open = false;
  },
  /** The customer has to sign in from the start. Requests that haven't left yet are never sent. */
  requireSignIn: () => {
    open = false;
    signInCount += 1;
  },
  /** The next one to sign in may be somebody else: answers that are still on their way are dropped. */
  forgetCustomer: () => {
    customerCount += 1;
    session.requireSignIn();
    for (const forget of listeners) forget();
  },
  /** Rises with every `forgetCustomer`. Compare it before and after a wait to learn whether the customer is the same. */
  customerCount: () => customerCount,
  /** Rises with every `requireSignIn`. Compare it before and after a wait to learn whether the sign-in is the same. */
  signInCount: () => signInCount,
  /** For customer data kept outside the store. Returns the function that unsubscribes. */
  onCustomerForgotten: (forget: () => void) => {
    listeners.add(forget);
    return () => void listeners.delete(forget);
  },
};

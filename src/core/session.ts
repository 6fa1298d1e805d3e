let open = false;
let ended = 0;
const listeners = new Set<() => void>();

/**
 * Whether the customer has signed in since the app started or was last locked. A stored token is no proof of that:
 * whatever comes from outside and wants to open a screen asks here, and waits if need be.
 */
export const session = {
  isOpen: () => open,
  open: () => {
    open = true;
  },
  close: () => {
    open = false;
    ended += 1;
    for (const forget of listeners) forget();
  },
  /** Another number means that whoever asked for something before may not be who is here now. */
  number: () => ended,
  /** For what is known of the customer outside the store. Gives what takes the listener away again. */
  onEnd: (forget: () => void) => {
    listeners.add(forget);
    return () => void listeners.delete(forget);
  },
};

/**
 * Whether the customer has signed in since the app started or was last locked. A stored token is no proof of that:
 * whatever comes from outside and wants to open a screen asks here, and waits if need be.
 */
let open = false;
const listeners = new Set<(open: boolean) => void>();

const set = (value: boolean) => {
  if (open === value) return;
  open = value;
  for (const listener of [...listeners]) listener(open);
};

export const session = {
  isOpen: () => open,
  open: () => set(true),
  close: () => set(false),
  /** Gives what ends it. */
  onChange(listener: (open: boolean) => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

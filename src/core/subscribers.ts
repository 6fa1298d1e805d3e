/** Callbacks that are called at each `notify`. `subscribe` returns the function that removes one. */
export const subscribers = () => {
  const listeners = new Set<() => void>();
  return {
    notify: () => [...listeners].forEach((listener) => listener()),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

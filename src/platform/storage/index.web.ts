import type { Storage } from './types';

// If the browser forbids storage, reading `localStorage` itself throws. `async` turns that into a rejection.
export const storage: Storage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  listen: (key, listener) => {
    // An event without a key means that all texts were removed at once.
    const tell = (event: StorageEvent) => (event.key ?? key) === key && listener();
    addEventListener('storage', tell);
    return () => removeEventListener('storage', tell);
  },
};

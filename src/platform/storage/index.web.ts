import type { Storage } from './types';

// A browser that forbids storage throws at the mere mention of it; `async` makes that a refusal like any other.
export const storage: Storage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
};

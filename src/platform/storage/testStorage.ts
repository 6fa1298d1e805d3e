import type { Storage } from './types';

const texts = new Map<string, string>();

/** For tests, in place of the device's storage. */
export const storage: Storage = {
  get: async (key) => texts.get(key) ?? null,
  set: async (key, text) => void texts.set(key, text),
  remove: async (key) => void texts.delete(key),
  listen: () => () => undefined,
};

import { browserKey } from '../browserkey';
import { describeBrowser } from './browser';
import type { Device } from './types';

const browser = describeBrowser(navigator.userAgent);

// A browser has no id, so two are computed from a key that never leaves it. They needn't be stored, and the one that
// the bank sees reveals nothing about the other.
const newId = async (purpose: string) => {
  const key = await browserKey('device key', { name: 'HMAC', hash: 'SHA-256' }, ['sign']);
  const digest = new Uint8Array(await crypto.subtle.sign('HMAC', key, new TextEncoder().encode(purpose)));
  return Array.from(digest.slice(0, 16), (byte) => byte.toString(16).padStart(2, '0')).join('');
};

const ids = new Map<string, Promise<string>>();

/** Each id is computed only once, because one is needed at every read of an encrypted record. */
const idFor = (purpose: string) => {
  const id = ids.get(purpose) ?? newId(purpose);
  ids.set(purpose, id);
  id.catch(() => ids.delete(purpose));
  return id;
};

export const device: Device = {
  applicationName: 'تاورو',
  brand: browser.name,
  name: browser.system,
  model: browser.name,
  modelId: browser.name,
  osVersion: browser.version,
  id: () => idFor('storage'),
  uniqueId: () => idFor('bank'),
};

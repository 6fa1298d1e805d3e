/*
 * Keeps credentials in the browser's database, encrypted with AES-GCM under a key from
 * `browserKey`. `set` stores the ciphertext beside the flag and the IV it was made with, and `get`
 * needs both again to decrypt it. For a guarded entry, `get` first has the practice phone
 * recognise the owner.
 */
import { browserKey } from '../browserkey';
import { database } from '../database';
import { practicePhone } from '../practicephone';
import type { Credentials, Keychain } from './types';

interface Entry {
  guarded: boolean;
  iv: Uint8Array<ArrayBuffer>;
  sealed: ArrayBuffer;
}

const place = (service: string) => `keychain/${service}`;

const sealingKey = () => browserKey('keychain key', { name: 'AES-GCM', length: 256 }, ['encrypt', 'decrypt']);

// The encryption includes the entry's name and `guarded`, so no script can turn a guarded entry into an open one.
const cipher = ({ guarded, iv }: Omit<Entry, 'sealed'>, service: string) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(`${guarded} ${service}`),
});

export const keychain: Keychain = {
  set: async (service, credentials, { guarded }) => {
    // AES-GCM must not use an IV twice with the same key, so each write draws 12 new random bytes.
    const lock = { guarded, iv: crypto.getRandomValues(new Uint8Array(12)) };
    const clear = new TextEncoder().encode(JSON.stringify(credentials));
    const sealed = await crypto.subtle.encrypt(cipher(lock, service), await sealingKey(), clear);
    await database.set(place(service), { ...lock, sealed } satisfies Entry);
  },

  get: async (service, prompt) => {
    const entry = await database.get<Entry>(place(service));
    if (!entry) return false;
    // The stored flag decides, not the caller: a prompt passed for an open entry is ignored, and a
    // guarded entry without one is refused before anything is decrypted.
    if (entry.guarded) {
      const phone = await practicePhone;
      if (!phone || !prompt) throw new Error('code: 12, msg: This browser cannot tell who holds it.');
      await phone.recogniseOwner(prompt);
    }
    // Rejects unless flag and service are the same as in `set`, so an entry copied to another
    // service's place can't be read there.
    const clear = await crypto.subtle.decrypt(cipher(entry, service), await sealingKey(), entry.sealed);
    return JSON.parse(new TextDecoder().decode(clear)) as Credentials;
  },

  has: async (service) => (await database.get(place(service))) !== undefined,
  remove: (service) => database.remove(place(service)),
  biometryType: async () => (await practicePhone)?.biometryType() ?? null,
};

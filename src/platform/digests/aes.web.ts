/*
 * AES-CBC with the browser's Web Crypto, which adds and removes the padding itself.
 */
import type { Aes, Bytes, Secret } from './types';

const NAME = 'AES-CBC';

/**
 * Each call imports the raw key anew, as one that can't be exported and serves only this task.
 */
const run = async (task: 'encrypt' | 'decrypt', bytes: Bytes, { key, vector }: Secret) =>
  new Uint8Array(
    await crypto.subtle[task](
      { name: NAME, iv: vector },
      await crypto.subtle.importKey('raw', key, NAME, false, [task]),
      bytes,
    ),
  );

export const aes: Aes = {
  encrypt: (bytes, secret) => run('encrypt', bytes, secret),
  decrypt: (bytes, secret) => run('decrypt', bytes, secret),
};

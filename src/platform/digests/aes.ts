/*
 * AES-CBC for phones with noble's ciphers; `async` turns a thrown error into a rejection.
 */
import { cbc } from '@noble/ciphers/aes.js';
import type { Aes } from './types';

export const aes: Aes = {
  encrypt: async (bytes, { key, vector }) => cbc(key, vector).encrypt(bytes),
  decrypt: async (bytes, { key, vector }) => cbc(key, vector).decrypt(bytes),
};

import { md5 as md5Of, sha1 as sha1Of } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { randomBytes } from '../random';
import { aes } from './aes';
import { fromBase64, toBase64 } from './base64';
import type { Secret } from './types';

export const sha1 = (text: string) => bytesToHex(sha1Of(utf8ToBytes(text)));
export const md5 = (text: string) => bytesToHex(md5Of(utf8ToBytes(text)));

const MARKER = utf8ToBytes('Salted__');

// OpenSSL's EVP_BytesToKey with MD5 and one round: a key of 32 bytes and a vector of 16.
const secretFor = (passphrase: string, salt: Uint8Array): Secret => {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5Of(secret);
  const second = md5Of(concatBytes(first, secret));
  const third = md5Of(concatBytes(second, secret));
  return { key: concatBytes(first, second), vector: third };
};

// Throws if the bytes are no UTF-8, as after decrypting with a wrong passphrase.
const textOf = (bytes: Uint8Array) => decodeURIComponent(bytesToHex(bytes).replace(/../g, '%$&'));

/** AES-256-CBC in OpenSSL's salted format, as Base64: `openssl enc -d -aes-256-cbc -md md5 -a -A` reads it. */
export const encrypt = async (text: string, passphrase: string) => {
  const salt = randomBytes(8);
  return toBase64(concatBytes(MARKER, salt, await aes.encrypt(utf8ToBytes(text), secretFor(passphrase, salt))));
};

/** Rejects for another passphrase and for a text that `encrypt` has not made. */
export const decrypt = async (cipherText: string, passphrase: string) => {
  const bytes = fromBase64(cipherText);
  if (MARKER.some((byte, place) => bytes[place] !== byte)) throw new Error('Not an enciphered text.');
  return textOf(await aes.decrypt(bytes.subarray(16), secretFor(passphrase, bytes.subarray(8, 16))));
};

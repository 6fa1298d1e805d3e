/*
 * Makes signing keys with Web Crypto and keeps the private ones in the browser's database by tag,
 * where `sign` looks them up. Public keys and signatures leave in the formats that phones give.
 */
import { database } from '../database';
import { toBase64 } from '../digests/base64';
import { ecKeyFromSpki, ecSignatureAsDer, rsaKeyFromSpki } from './formats';
import type { Keystore } from './types';

const KINDS = {
  RSA: { name: 'RSASSA-PKCS1-v1_5', modulusLength: 1024, publicExponent: Uint8Array.of(1, 0, 1), hash: 'SHA-256' },
  EC: { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' },
};

const place = (tag: string) => `keystore/${tag}`;

export const keystore: Keystore = {
  generate: async (tag, kind) => {
    // With `false` the private key can sign but not be exported. The public key can be exported
    // all the same.
    const { privateKey, publicKey } = (await crypto.subtle.generateKey(KINDS[kind], false, ['sign'])) as CryptoKeyPair;
    // Stored before the public key is returned, so a failed write rejects and nobody gets a public
    // key whose private half is lost.
    await database.set(place(tag), privateKey);
    const spki = await crypto.subtle.exportKey('spki', publicKey);
    return kind === 'RSA' ? rsaKeyFromSpki(spki) : ecKeyFromSpki(spki);
  },
  sign: async (tag, message, kind) => {
    const key = await database.get<CryptoKey>(place(tag));
    if (!key) throw new Error('There is no key of that tag.');
    const signature = new Uint8Array(await crypto.subtle.sign(KINDS[kind], key, new TextEncoder().encode(message)));
    return toBase64(kind === 'RSA' ? signature : ecSignatureAsDer(signature));
  },
  remove: (tag) => database.remove(place(tag)),
};

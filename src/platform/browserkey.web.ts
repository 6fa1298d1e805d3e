import { database } from './database';

/** A key that is generated at its first use and stored in this browser. Scripts can use it, but not read it. */
export const browserKey = async (name: string, algorithm: AesKeyGenParams | HmacKeyGenParams, usages: KeyUsage[]) =>
  (await database.get<CryptoKey>(name)) ??
  database.getOrSet(name, await crypto.subtle.generateKey(algorithm, false, usages));

import { database } from './database';

/** A key of this browser, made when first asked for. It can be used, but no script can read it. */
export const browserKey = async (name: string, algorithm: AesKeyGenParams | HmacKeyGenParams, usages: KeyUsage[]) =>
  (await database.get<CryptoKey>(name)) ??
  database.getOrSet(name, await crypto.subtle.generateKey(algorithm, false, usages));

import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import type { RandomBytes } from './types';

// The engine on phones has no source of randomness of its own. The system's UUIDs come from a secure one;
// the digest spreads their 122 random bits over all 16 bytes.
const sixteen = () => md5(utf8ToBytes(globalThis.expo.uuidv4()));

export const randomBytes: RandomBytes = (count) =>
  concatBytes(...Array.from({ length: Math.ceil(count / 16) }, sixteen)).slice(0, count);

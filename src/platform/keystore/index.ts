import { RSAKeychain } from 'react-native-rsa-native';
import { ecKeyFromPoint } from './formats';
import type { Keystore } from './types';

const ALGORITHMS = { RSA: 'SHA256withRSA', EC: 'SHA256withECDSA' } as const;

export const keystore: Keystore = {
  generate: async (tag, kind) => {
    // Removes the old pair first: an iPhone would keep both pairs under the same tag, and sign with either of them.
    await keystore.remove(tag);
    const pair = await (kind === 'RSA' ? RSAKeychain.generateKeys(tag, 1024) : RSAKeychain.generateEC(tag));
    // On iPhones a failure doesn't throw: it returns a pair without a public key.
    if (!pair.public) throw new Error('The device could not make a key pair.');
    return kind === 'RSA' ? pair.public : ecKeyFromPoint(pair.public);
  },
  // Android puts line breaks into the signature, which a request's header can't contain.
  sign: async (tag, message, kind) =>
    (await RSAKeychain.signWithAlgorithm(message, tag, ALGORITHMS[kind])).replace(/\s/g, ''),
  remove: async (tag) => {
    await RSAKeychain.deletePrivateKey(tag);
  },
};

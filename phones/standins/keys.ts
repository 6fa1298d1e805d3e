import { generateKeyPairSync, sign, type KeyObject } from 'node:crypto';

const privateKeys = new Map<string, KeyObject>();

/** The length of an uncompressed public key of the curve P-256: a marker byte and two coordinates. */
const POINT_BYTES = 65;

/**
 * The phone's key store. Its keys are real, in the formats that the library returns: PKCS#1 on Android, the bare curve
 * point on iOS.
 */
export const RNRSAKeychain = {
  generateKeys: async (tag: string, modulusLength: number) => {
    const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength });
    privateKeys.set(tag, privateKey);
    return { public: publicKey.export({ type: 'pkcs1', format: 'pem' }) };
  },
  generateEC: async (tag: string) => {
    const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
    privateKeys.set(tag, privateKey);
    const point = publicKey.export({ type: 'spki', format: 'der' }).subarray(-POINT_BYTES);
    return { public: `-----BEGIN PUBLIC KEY-----\n${point.toString('base64')}\n-----END PUBLIC KEY-----` };
  },
  signWithAlgorithm: async (message: string, tag: string) => {
    const key = privateKeys.get(tag);
    if (!key) throw new Error(`No key has the tag ${tag}.`);
    return sign('sha256', Buffer.from(message), key).toString('base64');
  },
  deletePrivateKey: async (tag: string) => privateKeys.delete(tag),
};

const entries = new Map<string, { username: string; password: string }>();

export const RNKeychainManager = {
  setInternetCredentialsForServer: async (server: string, username: string, password: string) => {
    entries.set(server, { username, password });
    return { service: server };
  },
  getInternetCredentialsForServer: async (server: string) => entries.get(server) ?? false,
  hasInternetCredentialsForOptions: async ({ server }: { server: string }) => entries.has(server),
  resetInternetCredentialsForOptions: async ({ server }: { server: string }) => void entries.delete(server),
  getSupportedBiometryType: async () => null,
};

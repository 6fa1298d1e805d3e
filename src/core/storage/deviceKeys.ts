import { sha1 } from '@/platform/digests';
import { keystore } from '@/platform/keystore';
import { os } from '@/platform/os';
import { ENV, KEYS_IDENTIFIER } from '../settings';
import {
  getInternetCredentials,
  getSupportedBiometryType,
  hasLocalInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from './keychain';

// The bank recognises this device by a key pair, a separate one for each customer. Three keychain entries belong to a
// pair: its public key, and twice its tag, by which the keystore finds the private key. One copy of the tag can be read
// at any time. The other needs a biometric check, and is read to sign what the bank wants confirmed in this way.

const KIND = os === 'ios' ? 'EC' : 'RSA';
const OPEN = { guarded: false };

const keyTag = (codeForm: string) => `${KEYS_IDENTIFIER}${ENV}_${codeForm}`;

/** Older key pairs are named with the national code itself, not with its digest. They still work. */
const tagsOf = async (code: string) => ({ plain: keyTag(code), digest: keyTag(await sha1(code)) });

const publicKeyEntry = (tag: string) => `PUBLIC_KEY${tag}`;
const openEntry = (tag: string) => `NO_BIOMETRIC_LINDQAR_KEY_PAIR_${tag}`;
const guardedEntry = (tag: string) => `BIOMETRIC_LINDQAR_KEY_PAIR_${tag}`;

const write = (entry: string, value: string, options = OPEN) =>
  setInternetCredentials(entry, { username: entry, password: value }, options);

const removeBoth = async (code: string, entry: (tag: string) => string) => {
  const { plain, digest } = await tagsOf(code);
  await resetInternetCredentials(entry(plain));
  await resetInternetCredentials(entry(digest));
};

/** Makes the pair for this customer on this device. */
export const generateKeys = async (code: string) => {
  const { digest } = await tagsOf(code);
  await write(openEntry(digest), digest);
  const publicKey = await keystore.generate(digest, KIND);
  await write(publicKeyEntry(digest), publicKey);
};

export const getPublicKey = async (code: string) => {
  const { plain, digest } = await tagsOf(code);
  const entry =
    (await getInternetCredentials(publicKeyEntry(plain), OPEN)) ||
    (await getInternetCredentials(publicKeyEntry(digest), OPEN));
  return entry ? entry.password : undefined;
};

export const checkSupportedBiometryType = async () =>
  ['FaceID', 'Fingerprint', 'TouchID'].includes((await getSupportedBiometryType()) ?? '');

/** Lets the owner of the device sign requests that need a biometric check. */
export const setSensitiveInfo = async (code: string) => {
  const { digest } = await tagsOf(code);
  if (await checkSupportedBiometryType()) await write(guardedEntry(digest), digest, { guarded: true });
};

export const hasSetSensitiveInfo = async (code: string) => {
  const { plain, digest } = await tagsOf(code);
  return Boolean(
    (await hasLocalInternetCredentials(guardedEntry(plain))) ||
    (await hasLocalInternetCredentials(guardedEntry(digest))),
  );
};

const signWith = async (entry: string, message: string, options?: { guarded: boolean }) => {
  const tag = await getInternetCredentials(entry, options);
  return tag ? keystore.sign(tag.password, message, KIND).catch(() => undefined) : undefined;
};

/** The signature, or undefined when no key can sign or the customer refuses the prompt. */
export const signWithBiometric = async (code: string, message: string) => {
  const { plain, digest } = await tagsOf(code);
  // Looks first which entry exists: reading one after the other could show two prompts.
  const entry = (await hasLocalInternetCredentials(guardedEntry(plain))) ? guardedEntry(plain) : guardedEntry(digest);
  return signWith(entry, message);
};

export const signWithoutBiometric = async (code: string, message: string) => {
  const { plain, digest } = await tagsOf(code);
  return (await signWith(openEntry(plain), message, OPEN)) ?? signWith(openEntry(digest), message, OPEN);
};

export const deletePrivateKey = async (code: string) => {
  const { plain, digest } = await tagsOf(code);
  await Promise.allSettled([keystore.remove(digest), keystore.remove(plain)]);
};

export const deletePublicKey = (code: string) => removeBoth(code, publicKeyEntry);

export const resetSensitiveInfoWithoutBiometric = (code: string) => removeBoth(code, openEntry);

export const resetSensitiveInfoWithBiometric = (code: string) => removeBoth(code, guardedEntry);

/** Deletes the key pair by which the bank recognises this customer's device, and its entries. */
export const deleteDeviceKeys = async (code: string) => {
  await Promise.all([
    deletePrivateKey(code),
    deletePublicKey(code),
    resetSensitiveInfoWithoutBiometric(code),
    resetSensitiveInfoWithBiometric(code),
  ]);
};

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

// The bank knows this device by a key pair of its own for each customer. Three keychain entries belong to a pair: its
// public key, and its tag twice, once readable at any time and once only by the device's owner: whoever reads the
// second one has been recognised, and may sign what needs that.

const KIND = os === 'ios' ? 'EC' : 'RSA';
const OPEN = { guarded: false };

const keyTag = (codeForm: string) => `${KEYS_IDENTIFIER}${ENV}_${codeForm}`;

/** Pairs were once named with the code itself; they still sign, and are removed like the others. */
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

/** From now on the owner of the device can sign what needs biometrics. */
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
  // An entry that isn't there is not asked for, so that nobody has to answer two prompts.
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

/** Forgets everything by which the bank knows this customer on this device. */
export const deleteDeviceKeys = async (code: string) => {
  await Promise.all([
    deletePrivateKey(code),
    deletePublicKey(code),
    resetSensitiveInfoWithoutBiometric(code),
    resetSensitiveInfoWithBiometric(code),
  ]);
};

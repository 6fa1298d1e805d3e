import { device } from '@/platform/device';
import { decrypt, encrypt } from '@/platform/digests';
import { ENV, PASSWORD_KEYCHAIN_IDENTIFIER } from '../settings';
import { getLoginInternetCredentials, resetInternetCredentials, setInternetCredentials } from './keychain';

// Stored entries are read with these, so they must stay as they are.
const usernamePassphrase = async () => `TAVOR_USER_${await device.id()}`;
const passwordPassphrase = async () => `TAVOR_PASSWORD_${await device.id()}`;

/** Base64 of the marker that every enciphered text begins with. */
const ENCIPHERED = 'U2FsdGVkX1';

export const generateServiceTag = (code: string) =>
  ENV === 'DEVELOPMENT' ? code + PASSWORD_KEYCHAIN_IDENTIFIER : `${PASSWORD_KEYCHAIN_IDENTIFIER}${code}_${ENV}`;

/** Keeps the password for signing in by fingerprint or face. */
export const storePassword = async (code: string, password: string) =>
  setInternetCredentials(generateServiceTag(code), {
    username: await encrypt(code, await usernamePassphrase()),
    password: await encrypt(password, await passwordPassphrase()),
  });

// Entries can hold plain texts. An enciphered one that this device can't read must never be sent as a password.
const plain = async (stored: string, passphrase: string) =>
  stored.startsWith(ENCIPHERED) ? decrypt(stored, passphrase) : stored;

/** Asks the owner of the device; false when there is no entry, or the prompt was refused, or the entry can't be read. */
export const retrievePassword = async (code: string) => {
  const stored = await getLoginInternetCredentials(generateServiceTag(code));
  if (!stored) return false;
  const [forUsername, forPassword] = [await usernamePassphrase(), await passwordPassphrase()];
  try {
    return { username: await plain(stored.username, forUsername), password: await plain(stored.password, forPassword) };
  } catch {
    // An iPhone's keychain outlives a reinstall, its id doesn't. Left there, the entry would never be replaced.
    await resetPassword(code);
    return false;
  }
};

export const resetPassword = (code: string) => resetInternetCredentials(generateServiceTag(code));

import { device } from '@/platform/device';
import { decrypt, encrypt } from '@/platform/digests';
import { ENV, PASSWORD_KEYCHAIN_IDENTIFIER } from '../settings';
import { getLoginInternetCredentials, resetInternetCredentials, setInternetCredentials } from './keychain';

// Stored entries are encrypted with these passphrases, so they must never change.
const usernamePassphrase = async () => `TAVOR_USER_${await device.id()}`;
const passwordPassphrase = async () => `TAVOR_PASSWORD_${await device.id()}`;

/** Every encrypted text begins with this marker, here in Base64. */
const ENCIPHERED = 'U2FsdGVkX1';

export const generateServiceTag = (code: string) =>
  ENV === 'DEVELOPMENT' ? code + PASSWORD_KEYCHAIN_IDENTIFIER : `${PASSWORD_KEYCHAIN_IDENTIFIER}${code}_${ENV}`;

/** Keeps the password for signing in by fingerprint or face. */
export const storePassword = async (code: string, password: string) =>
  setInternetCredentials(generateServiceTag(code), {
    username: await encrypt(code, await usernamePassphrase()),
    password: await encrypt(password, await passwordPassphrase()),
  });

// Entries may hold unencrypted texts. An encrypted one that this device can't read must never be sent as a password.
const plain = async (stored: string, passphrase: string) =>
  stored.startsWith(ENCIPHERED) ? decrypt(stored, passphrase) : stored;

/**
 * Shows the biometric prompt and resolves with the stored entry. Resolves with false if there is none, if the customer
 * refuses the prompt, or if the entry can't be decrypted.
 */
export const retrievePassword = async (code: string) => {
  const stored = await getLoginInternetCredentials(generateServiceTag(code));
  if (!stored) return false;
  const [forUsername, forPassword] = [await usernamePassphrase(), await passwordPassphrase()];
  try {
    return { username: await plain(stored.username, forUsername), password: await plain(stored.password, forPassword) };
  } catch {
    // An iPhone's keychain survives a reinstall, but the device id in the passphrase changes. Such an entry is useless.
    await resetPassword(code);
    return false;
  }
};

export const resetPassword = (code: string) => resetInternetCredentials(generateServiceTag(code));

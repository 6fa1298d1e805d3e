import { storage } from '@/platform/storage';
import { CONFIG_STORAGE_KEY } from '../constants/storageKeys';
import { getData, mergeItems, removeValue, storeData } from './records';

/** What the device remembers of the customer who signed in on it. */
export type SignInRecord = {
  accessToken: string;
  refreshToken: string;
  /** A parameter in the addresses of pictures and files. */
  fileToken: string;
  /** The national code, or a foreigner's identity number. */
  nationalCode: string;
  /** As the customer typed it; null if the bank already knew the number. */
  phoneNumber: string | null;
  hasPassword: boolean;
  authenticationRequired: boolean;
  fastAuthenticationRequired: boolean;
};

export type Tokens = Pick<SignInRecord, 'accessToken' | 'refreshToken' | 'fileToken'>;

export const readSignIn = () => getData<SignInRecord>(CONFIG_STORAGE_KEY);

/** Calls back after another tab of the browser has changed the record. */
export const watchSignIn = (changed: () => unknown) => storage.listen(CONFIG_STORAGE_KEY, () => void changed());

export const mergeSignIn = (patch: Partial<SignInRecord>) =>
  mergeItems(CONFIG_STORAGE_KEY, { isEncrypted: true, ...patch });

/** Merges renewed tokens, unless the customer has signed out or changed meanwhile. */
export const renewTokens = (tokens: Partial<Tokens>, boughtWith: string) =>
  mergeItems(CONFIG_STORAGE_KEY, tokens, (stored) => stored?.refreshToken === boughtWith);

const FRESH = { isEncrypted: true, authenticationRequired: true, fastAuthenticationRequired: true };

/**
 * Forgets the customer: the next sign-in begins with the national code. If `known` is given, this happens only while
 * that record is still stored: somebody may have signed in on another browser tab since.
 */
export const startSignInAfresh = (known?: Partial<SignInRecord>) =>
  storeData(CONFIG_STORAGE_KEY, FRESH, known && ((stored) => stored?.refreshToken === known.refreshToken));

/** Removes the record; if a national code is given, only that customer's. */
export const removeSignIn = (nationalCode?: string) =>
  removeValue(CONFIG_STORAGE_KEY, nationalCode ? (stored) => stored?.nationalCode === nationalCode : undefined);

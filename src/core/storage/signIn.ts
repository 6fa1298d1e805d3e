import { CONFIG_STORAGE_KEY } from '../constants/storageKeys';
import { getData, mergeItems, removeValue, storeData } from './records';

/** What the device remembers of the customer who signed in on it. */
export type SignInRecord = {
  accessToken: string;
  refreshToken: string;
  /** Goes with the addresses of pictures and files. */
  fileToken: string;
  /** The national code, or a foreigner's identity number. */
  nationalCode: string;
  /** As the customer typed it; null when the bank knew it. */
  phoneNumber: string | null;
  hasPassword: boolean;
  authenticationRequired: boolean;
  fastAuthenticationRequired: boolean;
};

export type Tokens = Pick<SignInRecord, 'accessToken' | 'refreshToken' | 'fileToken'>;

export const readSignIn = () => getData<SignInRecord>(CONFIG_STORAGE_KEY);

export const mergeSignIn = (patch: Partial<SignInRecord>) =>
  mergeItems(CONFIG_STORAGE_KEY, { isEncrypted: true, ...patch });

/** Merges renewed tokens, unless the customer has signed out or changed meanwhile. */
export const renewTokens = (tokens: Partial<Tokens>, boughtWith: string) =>
  mergeItems(CONFIG_STORAGE_KEY, tokens, (stored) => stored?.refreshToken === boughtWith);

const FRESH = { isEncrypted: true, authenticationRequired: true, fastAuthenticationRequired: true };

/** Forgets the customer: the next sign-in begins with the national code. With a refresh token only if it is still theirs. */
export const startSignInAfresh = (refreshToken?: string) =>
  storeData(CONFIG_STORAGE_KEY, FRESH, refreshToken ? (stored) => stored?.refreshToken === refreshToken : undefined);

/** With a national code only while it is that customer's record. */
export const removeSignIn = (nationalCode?: string) =>
  removeValue(CONFIG_STORAGE_KEY, nationalCode ? (stored) => stored?.nationalCode === nationalCode : undefined);

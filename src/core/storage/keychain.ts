import { keychain } from '@/platform/keychain';
import type { Credentials, Prompt } from '@/platform/keychain/types';
import { os } from '@/platform/os';
import { getBiometricPrompt } from '../statestore/app/actions';
import { store } from '../statestore/store';
import { handleErrorCode, isLost } from './biometricErrors';

/** A guarded entry can be read only by the owner of the device, after a check of fingerprint, face or passcode. */
type Options = { guarded?: boolean };
const KEYCHAIN_OPTIONS: Options = { guarded: true };

const AUTHENTICATION_PROMPT: Prompt = {
  title: 'احراز هویت توسط اثر انگشت',
  subtitle: 'انگشت خود را روی حسگر اثر انگشت قرار دهید',
  cancel: 'مایلم با رمز عبور وارد شوم',
};

// On iOS the system's prompt makes the app inactive. The store says so, because an inactive app is otherwise blurred.
// The prompt closes a moment after its answer.
let openReads = 0;
const whilePromptMayBeOpen = async <Answer>(read: () => Promise<Answer>) => {
  if (os !== 'ios') return read();
  openReads += 1;
  store.dispatch(getBiometricPrompt(true));
  try {
    return await read();
  } finally {
    setTimeout(() => {
      openReads -= 1;
      if (openReads === 0) store.dispatch(getBiometricPrompt(false));
    }, 1000);
  }
};

const read = async (service: string, prompt: Prompt | undefined, isSignIn: boolean) => {
  try {
    return await whilePromptMayBeOpen(() => keychain.get(service, prompt));
  } catch (error) {
    if (!prompt) return undefined;
    // The next sign-in with a typed password writes it anew.
    if (isLost(error)) await resetInternetCredentials(service);
    else handleErrorCode(error, isSignIn);
    return undefined;
  }
};

export const setInternetCredentials = (service: string, credentials: Credentials, options = KEYCHAIN_OPTIONS) =>
  keychain.set(service, credentials, { guarded: options.guarded === true }).catch(() => undefined);

/** Resolves with the entry; with false if there is none, with undefined if it couldn't be read. */
export const getInternetCredentials = (service: string, options = KEYCHAIN_OPTIONS) =>
  read(service, options.guarded ? AUTHENTICATION_PROMPT : undefined, false);

/** For the sign-in: refusing the prompt shows no error there, since the customer can type the password instead. */
export const getLoginInternetCredentials = (service: string) => read(service, AUTHENTICATION_PROMPT, true);

export const resetInternetCredentials = (service: string) => keychain.remove(service).catch(() => undefined);

export const hasLocalInternetCredentials = (service: string) => keychain.has(service).catch(() => undefined);

export const getSupportedBiometryType = () => keychain.biometryType().catch(() => null);

import { ERROR_CODE } from '@/core/constants/errors';
import { serverError } from '@/core/net/errors';
import { generateServiceTag, resetPassword, storePassword } from '@/core/storage/credentials';
import { getSupportedBiometryType, hasLocalInternetCredentials } from '@/core/storage/keychain';
import { readSignIn } from '@/core/storage/signIn';

// The device stores the customer's password, so that they can sign in by fingerprint or face.

const isKeptFor = (nationalCode: string) => hasLocalInternetCredentials(generateServiceTag(nationalCode));

/** The customer whose password is stored, and the type of biometric prompt. Undefined if there is none. */
export const findKeptPassword = async () => {
  const biometryType = await getSupportedBiometryType();
  const { nationalCode } = (await readSignIn()) ?? {};
  return biometryType && nationalCode && (await isKeptFor(nationalCode)) ? { biometryType, nationalCode } : undefined;
};

/** Doesn't replace a stored password, since writing may show a biometric prompt. */
export const keepPassword = async (nationalCode: string, password: string) => {
  if ((await getSupportedBiometryType()) && !(await isKeptFor(nationalCode)))
    await storePassword(nationalCode, password);
};

/**
 * If the bank calls the stored password wrong, it was changed elsewhere. Sending it at every start would lock the
 * customer out, so it is removed, and the next one that is typed is stored. Resolves with true if it was removed.
 */
export const forgetRefusedPassword = async (refusal: unknown) => {
  const { nationalCode } = (await readSignIn()) ?? {};
  if (!nationalCode || serverError(refusal)?.code !== ERROR_CODE.incorrectPassword) return false;
  await resetPassword(nationalCode);
  return true;
};

import { ERROR_CODE } from '@/core/constants/errors';
import { serverError } from '@/core/net/errors';
import { generateServiceTag, resetPassword, storePassword } from '@/core/storage/credentials';
import { getSupportedBiometryType, hasLocalInternetCredentials } from '@/core/storage/keychain';
import { readSignIn } from '@/core/storage/signIn';

// The device keeps the customer's password for signing in by fingerprint or face.

const isKeptFor = (nationalCode: string) => hasLocalInternetCredentials(generateServiceTag(nationalCode));

/** Whose password is kept, and how the device knows its owner. */
export const findKeptPassword = async () => {
  const biometryType = await getSupportedBiometryType();
  const { nationalCode } = (await readSignIn()) ?? {};
  return biometryType && nationalCode && (await isKeptFor(nationalCode)) ? { biometryType, nationalCode } : undefined;
};

/** Writing may ask for the owner, so what is there stays. */
export const keepPassword = async (nationalCode: string, password: string) => {
  if ((await getSupportedBiometryType()) && !(await isKeptFor(nationalCode)))
    await storePassword(nationalCode, password);
};

/**
 * A kept password that the bank calls wrong was changed elsewhere. Sent at every start it would lock the customer out;
 * the next one that is typed takes its place. True when it is gone.
 */
export const forgetRefusedPassword = async (refusal: unknown) => {
  const { nationalCode } = (await readSignIn()) ?? {};
  if (!nationalCode || serverError(refusal)?.code !== ERROR_CODE.incorrectPassword) return false;
  await resetPassword(nationalCode);
  return true;
};

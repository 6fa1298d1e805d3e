import { askToSignInAgain } from '@/core/endSession';
import { signWithoutBiometric } from '@/core/storage/deviceKeys';
import { readSignIn, removeSignIn } from '@/core/storage/signIn';
import { registerDevice } from '../device/registerDevice';

/**
 * Called when a login couldn't be signed. If the device has lost its key, it is registered with a new one, and the
 * sign-in starts again. If the key works, the customer has only cancelled the prompt, and nothing is done.
 */
export const registerAgain = async () => {
  const { nationalCode } = (await readSignIn()) ?? {};
  if (!nationalCode || (await signWithoutBiometric(nationalCode, nationalCode))) return;
  await registerDevice(nationalCode, { skipIfKeyExists: false });
  await removeSignIn(nationalCode);
  askToSignInAgain('دستگاه فعلی شناسایی نشده است.');
};

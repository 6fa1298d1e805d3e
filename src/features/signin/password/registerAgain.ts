import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { signWithoutBiometric } from '@/core/storage/deviceKeys';
import { removeSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { registerDevice } from '../device/registerDevice';

/**
 * Called when a login couldn't be signed. If the device has lost its key, it is registered with a new one, and the
 * sign-in starts again. If the key works, the customer has only cancelled the prompt, and nothing is done.
 */
export const registerAgain = async () => {
  const nationalCode = session.customer();
  if (!nationalCode || (await signWithoutBiometric(nationalCode, nationalCode))) return;
  await registerDevice(nationalCode, { skipIfKeyExists: false });
  await removeSignIn(nationalCode);
  endSession(ROUTE_NAMES.splash);
  showToast('دستگاه فعلی شناسایی نشده است.', 'لطفا اپ را مجددا باز کرده یا فرآیند را تکرار کنید.');
};

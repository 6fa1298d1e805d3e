import { forgetCustomer } from '@/core/endSession';
import { reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { signWithoutBiometric } from '@/core/storage/deviceKeys';
import { readSignIn, removeSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { registerDevice } from '../device/registerDevice';

/**
 * For a login that couldn't be signed. A device that has lost its key gets another one, and the sign-in begins anew.
 * If it can sign, the customer has only refused the prompt.
 */
export const registerAgain = async () => {
  const { nationalCode } = (await readSignIn()) ?? {};
  if (!nationalCode || (await signWithoutBiometric(nationalCode, nationalCode))) return;
  await registerDevice(nationalCode, { skipIfKeyExists: false });
  await removeSignIn(nationalCode);
  forgetCustomer();
  reset(ROUTE_NAMES.splash);
  showToast('دستگاه فعلی شناسایی نشده است.', 'لطفا اپ را مجددا باز کرده یا فرآیند را تکرار کنید.');
};

import {
  checkSupportedBiometryType,
  hasSetSensitiveInfo,
  signWithBiometric,
  signWithoutBiometric,
} from '../storage/deviceKeys';
import { store } from '../statestore/store';
import { showOverLock } from '../toast';
import { NotSentError } from './errors';
import type { Call } from './request';

// An empty entry would fit every request.
const matches = (entry: string | null, message: string) =>
  !!entry && message.includes(entry.includes('**') ? entry.slice(0, -3) : entry);

type Way = 'none' | 'plain' | 'biometric';

/** Whether the bank wants this request signed, and whether the device's owner must confirm it. */
const wayFor = (message: string): Way => {
  const { app, bpms, settings } = store.getState();
  const isIn = (list: readonly string[]) => list.some((entry) => matches(entry, message));

  if (isIn(app.specificPermittedUrls)) return 'none';
  if (isIn(bpms.bpmsBiometricSign)) return 'biometric';
  if (!isIn(app.needSignUrls)) return 'none';
  return isIn(app.needBiometricUrls) && settings.biometricAuthOnTrx !== 'false' ? 'biometric' : 'plain';
};

const NO_SENSOR = ['نیاز به حسگرزیستی', 'برای انجام این عملیات نیاز به حسگرزیستی وجود دارد.'] as const;
const SIGN_IN_ONCE = [
  'حسگر زیستی باید دوباره فعال شود',
  'برنامه را ببندید و باز کنید و یک بار با کلمه عبور وارد شوید.',
] as const;

const signBiometric = async (nationalCode: string, message: string) => {
  const signature = await signWithBiometric(nationalCode, message);
  // Without this message nothing would follow the press, on a device that isn't set up to sign with biometrics.
  if (!signature && !(await hasSetSensitiveInfo(nationalCode))) {
    showOverLock(...((await checkSupportedBiometryType()) ? SIGN_IN_ONCE : NO_SENSOR));
  }
  return signature;
};

/** The signature, if the request needs one. Rejects when the customer refuses the prompt or no key can sign. */
export const signApi = async ({ method, path }: Call, nationalCode = '') => {
  const message = `${method}-/api${path}`;
  const way = wayFor(message);
  if (way === 'none') return undefined;
  const signature = await (way === 'biometric' ? signBiometric : signWithoutBiometric)(nationalCode, message);
  if (signature) return signature;
  throw new NotSentError('signature undefined', way === 'biometric' ? 'cancelled' : 'noKey');
};

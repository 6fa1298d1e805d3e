import { AUTH_CONFIG } from '@/core/constants/storageKeys';
import { getPublicKey } from '@/core/storage/deviceKeys';
import { forgetOwn, mergeOwn, readOwn } from '@/core/storage/ownRecords';
import { readSignIn } from '@/core/storage/signIn';
import { md5 } from '@/platform/digests';
import { AuthApi } from '../api';
import { isText } from '../readable';

/** The code that the customer shows in the branch. It is stored on the device while the customer is on the way there. */
export async function trackingCodeOf(nationalCode: string): Promise<string | undefined> {
  const stored = await readOwn(AUTH_CONFIG, nationalCode);
  if (isText(stored.trackingCode)) return stored.trackingCode;
  const { trackingCode } = (await AuthApi.authenticationPersonal()).data;
  if (!trackingCode) return undefined;
  await mergeOwn(AUTH_CONFIG, { trackingCode }, nationalCode);
  return trackingCode;
}

export const forgetBranchRequest = async () => forgetOwn(AUTH_CONFIG, (await readSignIn())?.nationalCode);

export type BranchVerdict = 'ACCEPTED' | 'WAITING' | 'REJECTED';

export async function askBranch(): Promise<BranchVerdict> {
  const [request] = (await AuthApi.inquiryPersonal()).data;
  if (request?.status === 'ACCEPTED') return 'ACCEPTED';
  return !request || request.status === 'WAITING_FOR_BANK_EMPLOYEE_TO_CHECK' ? 'WAITING' : 'REJECTED';
}

/**
 * The fingerprint of the device's key, by which the branch identifies the device: four rows of four pairs of
 * characters. Empty without a key.
 */
export async function fingerprintOf(nationalCode: string): Promise<string[][]> {
  const key = await getPublicKey(nationalCode);
  if (!key) return [];
  const pairs = (await md5(key)).match(/../g) ?? [];
  return [0, 4, 8, 12].map((start) => pairs.slice(start, start + 4));
}

import { AUTH_CONFIG } from '@/core/constants/storageKeys';
import { getPublicKey } from '@/core/storage/deviceKeys';
import { getData, removeValue, storeData } from '@/core/storage/records';
import { md5, sha1 } from '@/platform/digests';
import { AuthApi } from '../api';

/** The request for activation in a branch. It is stored on the device while the customer is on the way there. */
type BranchRequest = { trackingCode: string; customer: string };

/**
 * The code that the customer shows in the branch. The stored one is used again, unless it belongs to another customer.
 */
export async function trackingCodeOf(nationalCode: string): Promise<string | undefined> {
  const customer = await sha1(nationalCode);
  const stored = await getData<BranchRequest>(AUTH_CONFIG);
  if (stored?.trackingCode && stored.customer === customer) return stored.trackingCode;
  const { trackingCode } = (await AuthApi.authenticationPersonal()).data;
  if (!trackingCode) return undefined;
  await storeData(AUTH_CONFIG, { trackingCode, customer });
  return trackingCode;
}

export const forgetBranchRequest = () => removeValue(AUTH_CONFIG);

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

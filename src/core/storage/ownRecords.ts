import { sha1 } from '@/platform/digests';
import { getData, mergeItems, type StoredRecord } from './records';

// Several customers can share a phone. What it keeps of each of them for their next sign-in stands side by side in one
// record, under a digest of their national code.

export const readOwn = async (key: string, nationalCode = ''): Promise<StoredRecord> =>
  (await getData<Record<string, StoredRecord | null>>(key))?.[await sha1(nationalCode)] ?? {};

export const mergeOwn = async (key: string, own: StoredRecord, nationalCode = '') =>
  mergeItems(key, { [await sha1(nationalCode)]: own });

export const forgetOwn = async (key: string, nationalCode = '') => {
  const place = await sha1(nationalCode);
  return mergeItems(key, { [place]: null }, (stored) => Boolean(stored?.[place]));
};

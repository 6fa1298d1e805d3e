import { getData, mergeItems, storeData } from '@/core/storage/records';

/** When the customer first saw a notice, in seconds. */
interface FirstSeen {
  today: number;
}

/**
 * Stored when a notice is closed: so long ago that any period is over. Zero would mean that the notice hasn't been
 * seen.
 */
const LONG_AGO = 1;

/**
 * Starts the period of a notice, in seconds, when it is about to be shown for the first time. Resolves with false once
 * the period is over.
 */
export const startPeriod = async (timeKey: string, period: number) => {
  const now = Math.round(Date.now() / 1000);
  const today = (await getData<FirstSeen>(timeKey))?.today;
  if (today) return now - today <= period;
  await storeData(timeKey, { today: now });
  return true;
};

/** Called when the customer has closed the notice. */
export const endPeriod = (timeKey: string) => mergeItems(timeKey, { today: LONG_AGO });

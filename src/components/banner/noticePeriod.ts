import { getData, storeData } from '@/core/storage/records';

/** When the customer first saw a notice, or closed it, in seconds. */
interface Period {
  today: number;
}

const now = () => Math.round(Date.now() / 1000);

/** Begins the period anew. Called when the customer has closed the notice. */
export const restartPeriod = (timeKey: string) => storeData(timeKey, { today: now() });

/**
 * Starts the period of a notice, in seconds, when it is about to be shown for the first time. Resolves with false once
 * the period is over.
 */
export const startPeriod = async (timeKey: string, period: number) => {
  const today = (await getData<Period>(timeKey))?.today;
  if (today) return now() - today <= period;
  await restartPeriod(timeKey);
  return true;
};

import { DRIVING_OFFENCES_PAID_LIST } from '@/core/constants/storageKeys';
import { getData, mergeItems } from '@/core/storage/records';
import type { Id } from '@/core/types/common';

// The bank's cached inquiry goes on listing an offence after its payment, so the device remembers the bills it has paid:
// for each plate a list of bill ids, the newest first.

let last: Promise<unknown> = Promise.resolve();

/** A change reads before it writes, and would lose another one that came between. The storage never rejects. */
const inTurn = <Result>(work: () => Promise<Result>) => (last = last.then(work)) as Promise<Result>;

const read = async (plateNumber: string): Promise<Id[]> => {
  const stored = (await getData<Record<string, Id[]>>(DRIVING_OFFENCES_PAID_LIST))?.[plateNumber];
  return Array.isArray(stored) ? stored : [];
};

export const paidOffencesOf = (plateNumber: string) => inTurn(() => read(plateNumber));

export const handlePaidDrivingOffencesStorage = (plateNumber: string, billId: Id) =>
  inTurn(async () => mergeItems(DRIVING_OFFENCES_PAID_LIST, { [plateNumber]: [billId, ...(await read(plateNumber))] }));

/** Empties a plate's list: a fresh inquiry leaves out what has been paid. */
export const mergePaidDrivingOffences = (plateNumber: string) =>
  inTurn(() => mergeItems(DRIVING_OFFENCES_PAID_LIST, { [plateNumber]: [] }, (stored) => !!stored?.[plateNumber]));

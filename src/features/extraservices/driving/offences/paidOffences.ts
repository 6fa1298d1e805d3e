import { DRIVING_OFFENCES_PAID_LIST } from '@/core/constants/storageKeys';
import { session } from '@/core/session';
import { getData, storeData } from '@/core/storage/records';
import type { Id } from '@/core/types/common';

// The bank's cached inquiry goes on listing an offence after its payment, so the device remembers the bills it has paid:
// for each plate a list of bill ids, the newest first. The record names its customer, and is shown to nobody else.

/** The entry for a bill that may have been paid: the answer was lost. */
export const inDoubt = (billId: Id) => `?${billId}`;

let last: Promise<unknown> = Promise.resolve();

/**
 * Runs changes one after another. Each reads the list before it writes it, and would lose a change made in between. The
 * storage never rejects.
 */
const inTurn = <Result>(work: () => Promise<Result>) => (last = last.then(work)) as Promise<Result>;

const readOwn = async () => {
  const stored = await getData(DRIVING_OFFENCES_PAID_LIST);
  return stored?.customer === session.customer() ? stored : undefined;
};

const read = async (plateNumber: string) => {
  const stored = (await readOwn())?.[plateNumber];
  return Array.isArray(stored) ? (stored as Id[]) : [];
};

const write = async (plateNumber: string, bills: Id[]) =>
  storeData(DRIVING_OFFENCES_PAID_LIST, {
    ...(await readOwn()),
    isEncrypted: true,
    customer: session.customer(),
    [plateNumber]: bills,
  });

export const paidOffencesOf = (plateNumber: string) => inTurn(() => read(plateNumber));

export const handlePaidDrivingOffencesStorage = (plateNumber: string, billId: Id) =>
  inTurn(async () => write(plateNumber, [billId, ...(await read(plateNumber))]));

/** Forgets which offences of a plate were paid here: a fresh inquiry leaves them out. */
export const mergePaidDrivingOffences = (plateNumber: string) =>
  inTurn(async () => (await read(plateNumber)).length > 0 && write(plateNumber, []));

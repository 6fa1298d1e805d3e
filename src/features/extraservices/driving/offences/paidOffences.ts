import { DRIVING_OFFENCES_PAID_LIST } from '@/core/constants/storageKeys';
import { session } from '@/core/session';
import { mergeOwn, readOwn } from '@/core/storage/ownRecords';
import type { Id } from '@/core/types/common';

// The bank's cached inquiry goes on listing an offence after its payment, so the device remembers the bills it has paid:
// for each plate a list of bill ids, the newest first.

/** The entry for a bill that may have been paid: the answer was lost. */
export const inDoubt = (billId: Id) => `?${billId}`;

let last: Promise<unknown> = Promise.resolve();

/**
 * Runs changes one after another. Each reads the list before it writes it, and would lose a change made in between. The
 * storage never rejects.
 */
const inTurn = <Result>(work: () => Promise<Result>) => (last = last.then(work)) as Promise<Result>;

const read = async (plateNumber: string) => {
  const stored = (await readOwn(DRIVING_OFFENCES_PAID_LIST, session.customer()))[plateNumber];
  return Array.isArray(stored) ? (stored as Id[]) : [];
};

const write = (plateNumber: string, bills: Id[]) =>
  mergeOwn(DRIVING_OFFENCES_PAID_LIST, { [plateNumber]: bills }, session.customer());

export const paidOffencesOf = (plateNumber: string) => inTurn(() => read(plateNumber));

/** Adds a paid bill to the plate's list. */
export const handlePaidDrivingOffencesStorage = (plateNumber: string, billId: Id) =>
  inTurn(async () => write(plateNumber, [billId, ...(await read(plateNumber))]));

/** Empties a plate's list, merging nothing: a fresh inquiry leaves out what was paid. */
export const mergePaidDrivingOffences = (plateNumber: string) =>
  inTurn(async () => (await read(plateNumber)).length > 0 && write(plateNumber, []));

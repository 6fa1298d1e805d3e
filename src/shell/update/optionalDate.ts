import { OPTIONAL_VERSIONING } from '@/core/constants/storageKeys';
import { getData, mergeItems } from '@/core/storage/records';

export interface OptionalDate {
  /** The day of the month on which the customer last put an update off. */
  optionalUpdateDate: number;
}

/**
 * In UTC, so the next day begins early in Tehran's morning. The app's own dates would have to be loaded before the first
 * screen.
 */
export const dayOfMonth = () => new Date().getUTCDate();

export const readOptionalDate = () => getData<OptionalDate>(OPTIONAL_VERSIONING);

export const storeOptionalDate = () => mergeItems(OPTIONAL_VERSIONING, { optionalUpdateDate: dayOfMonth() });

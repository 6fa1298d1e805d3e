import { OPTIONAL_VERSIONING } from '@/core/constants/storageKeys';
import { getData, mergeItems } from '@/core/storage/records';

export interface OptionalDate {
  /** The day of the month on which the customer last put an update off. */
  optionalUpdateDate: number;
}

export const readOptionalDate = () => getData<OptionalDate>(OPTIONAL_VERSIONING);

export const storeOptionalDate = () => mergeItems(OPTIONAL_VERSIONING, { optionalUpdateDate: new Date().getDate() });

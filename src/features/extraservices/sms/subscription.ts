import { miladitoShamsi } from '@/core/util/dates';
import type { NumberRecord, Subscription } from './api';

export const TITLE = 'تنظیمات پیامک';

/** A package without a date has not expired. */
export const hasExpired = (subscription?: Subscription) =>
  Date.parse(String(subscription?.lastRequest?.expireDate).replace(' ', 'T')) < Date.now();

export const lastDayOf = (subscription?: Subscription) =>
  miladitoShamsi(subscription?.lastRequest?.expireDate, 'jYYYY/jM/jD') ?? '';

export const holds = (numbers: readonly NumberRecord[], phoneNumber: string) =>
  numbers.some((number) => number.phoneNumber === phoneNumber);

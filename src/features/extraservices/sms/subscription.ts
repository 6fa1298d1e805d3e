import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { miladitoShamsi } from '@/core/util/dates';
import type { NumberRecord, Subscription } from './api';

export const TITLE = 'تنظیمات پیامک';

/**
 * The pages that show the state of the subscription, or would buy a package. A purchase makes them outdated, so the page
 * that opens after it removes them from the stack.
 */
export const SERVICE_PAGES = [ROUTE_NAMES.tesmo, ROUTE_NAMES.tesmoConfirmation, ROUTE_NAMES.selectDepositToActiveTesmo];

/** A package without a date has not expired. */
export const hasExpired = (subscription?: Subscription) =>
  Number(miladitoShamsi(subscription?.lastRequest?.expireDate, 'x')) < Date.now();

export const lastDayOf = (subscription?: Subscription) =>
  miladitoShamsi(subscription?.lastRequest?.expireDate, 'jYYYY/jM/jD') ?? '';

export const holds = (numbers: readonly NumberRecord[], phoneNumber: string) =>
  numbers.some((number) => number.phoneNumber === phoneNumber);

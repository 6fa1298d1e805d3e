import { ENV } from '../settings';

// Builds of different environments on one phone keep their records apart.

/** The sign-in record. */
export const CONFIG_STORAGE_KEY = `@CONFIG_${ENV}`;
/**
 * Whether the introduction was seen. The space in the key must stay, or the app wouldn't find the records on phones.
 */
export const CONFIG_VIEW_SLIDER = `@VIEW_SLIDER _${ENV}`;
/** An identity check that is under way before the first sign-in. */
export const AUTH_CONFIG = `@AUTH_CONFIG_${ENV}`;
export const CACHE_STORAGE = `@CACHE_STORAGE_${ENV}`;
export const LANDING_PAGE = `@LANDING_PAGE_STORAGE_${ENV}`;
/** The day on which the customer last postponed an update. */
export const OPTIONAL_VERSIONING = `@OPTIONAL_VERSIONING_${ENV}`;
export const DRIVING_OFFENCES_PAID_LIST = `@DRIVING_OFFENCES_PAID_LIST_${ENV}`;
/** For each customer, how to find out what became of a payment whose outcome they haven't been told. */
export const UNTOLD_PAYMENT = `@UNTOLD_PAYMENT_${ENV}`;
/** When the bar about the referral code was first shown. */
export const REFERRAL_CODE = `@REFERRAL_CODE_2_${ENV}`;
/** When the bar about a changed mobile number was first shown. */
export const CHANGE_NUMBER = `@CHANGE_NUMBER_${ENV}`;
/** Data of the notification that opened the app. */
export const NOTIFICATION_DATA = 'notificationData';

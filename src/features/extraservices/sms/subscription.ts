import { showToast } from '@/core/toast';
import { miladitoShamsi } from '@/core/util/dates';
import type { Subscription } from './api';

export const TITLE = 'تنظیمات پیامک';

export const isMobileNumber = (text: string) => /^09\d{9}$/.test(text);

/** A package without a date has not expired. */
export const hasExpired = (subscription?: Subscription) =>
  Date.parse(String(subscription?.lastRequest?.expireDate).replace(' ', 'T')) < Date.now();

export const lastDayOf = (subscription?: Subscription) =>
  miladitoShamsi(subscription?.lastRequest?.expireDate, 'jYYYY/jM/jD') ?? '';

export const showSaved = () =>
  showToast('تنظیمات شماره با موفقیت ذخیره شد', 'از این پس پیامک‌ها طبق تنظیمات جدید ارسال می‌شوند.', 'info');

import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  ChangeNumber: 'تغییر تلفن همراه',
  feedback: 'نظر شما',
  notifications: 'پیام‌ها',
  profile: 'پروفایل',
  referralCode: 'کد معرف',
  settings: 'تنظیمات',
};

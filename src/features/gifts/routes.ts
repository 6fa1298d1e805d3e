import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  giftConfirm: 'تایید هدیه',
  giftGetPhoneNumber: 'گیرنده هدیه',
  giftGiftAmountAndText: 'مبلغ و متن هدیه',
  giftHistory: 'هدیه‌ها',
  giftListAnimations: 'هدیه دیجیتال',
  giftReceipt: 'رسید هدیه',
};

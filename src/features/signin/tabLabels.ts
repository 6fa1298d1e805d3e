/** In a file of its own: otherwise all texts of the sign-in would become part of the first load. */
export const TAB_LABELS = {
  Card: 'کارت و سپرده',
  Home: 'تاورو',
  Others: 'سرویس‌ها',
  Wallet: 'پرداخت',
  Transfer: 'انتقال وجه',
} as const;

/** Apart from the other texts of the sign-in, which would otherwise join the first load with it. */
export const TAB_LABELS = {
  Card: 'کارت و سپرده',
  Home: 'تاورو',
  Others: 'سرویس‌ها',
  Wallet: 'پرداخت',
  Transfer: 'انتقال وجه',
} as const;

import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  digitalRialPurchaseQr: 'پرداخت با رمزینه',
  digitalRialPurchasesList: 'خریدها',
  digitalRialWallet: 'کیف پول ریال دیجیتال',
  digitalRialWalletBusinessRegister: 'کیف پول کسب‌وکار',
  digitalRialWalletRegister: 'ساخت کیف پول',
  digitalRialWalletTermsOfService: 'شرایط ریال دیجیتال',
  digitalRialWalletTransactions: 'تراکنش‌های کیف پول',
  digitalWalletList: 'کیف پول‌ها',
  shareQr: 'رمزینه من',
  terminals: 'پایانه‌ها',
};

import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    cardDetails: { cardID: Id };
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.depositAndCardTabs.cards]: screen('AllCard') };

/** Titles of the screens that aren't built yet. */
export const soon = {
  cardDetails: 'جزئیات کارت',
  creditCardInvoices: 'صورت‌حساب کارت اعتباری',
  giftCardAddress: 'نشانی گیرنده',
  giftCardAmount: 'مبلغ کارت هدیه',
  giftCardText: 'متن کارت هدیه',
  giftTypeCardSelection: 'طرح کارت هدیه',
  issueCard: 'صدور کارت',
  issueCards: 'صدور کارت',
  issuedCardPreview: 'پیش‌نمایش کارت',
  issueGiftCard: 'صدور کارت هدیه',
};

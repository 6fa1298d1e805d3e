import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import type { CreditPeriod } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    cardDetails: { cardID: Id };
    creditCardInvoices: { periodInvoices: CreditPeriod; title: string };
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.cardDetails]: screen('CardDetails'),
  [ROUTE_NAMES.creditCardInvoices]: screen('CreditCardInvoices'),
} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.depositAndCardTabs.cards]: screen('AllCard') };

/** Titles of the screens that aren't built yet. */
export const soon = {
  giftCardAddress: 'نشانی گیرنده',
  giftCardAmount: 'مبلغ کارت هدیه',
  giftCardText: 'متن کارت هدیه',
  giftTypeCardSelection: 'طرح کارت هدیه',
  issueCard: 'صدور کارت',
  issueCards: 'صدور کارت',
  issuedCardPreview: 'پیش‌نمایش کارت',
  issueGiftCard: 'صدور کارت هدیه',
};

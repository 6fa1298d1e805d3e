/*
 * Declares the params of the gift screens and maps their route names to components from one shared
 * entry. Along the sending steps the params grow: first the design, then the phone number, then
 * the whole GiftDraft.
 */
import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Gift, GiftDraft, GiftTemplate } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    giftListAnimations: undefined;
    giftGetPhoneNumber: Pick<GiftDraft, 'selectedTemplate'>;
    giftGiftAmountAndText: Pick<GiftDraft, 'selectedTemplate' | 'phoneNumber'>;
    giftConfirm: GiftDraft;
    giftReceipt: { receiptDetail: Gift & Pick<GiftTemplate, 'lottieFile'> };
    /**
     * May be undefined, so the history can be opened without params, as GiftConfirm does.
     */
    giftHistory: { screen?: 'giftSendHistory' | 'giftReceivedHistory' } | undefined;
  }
}

/**
 * The import is wrapped in a function, so it starts only when that function is called.
 */
const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.giftListAnimations]: screen('GiftListAnimation'),
  [ROUTE_NAMES.giftGetPhoneNumber]: screen('GiftGetPhoneNumber'),
  [ROUTE_NAMES.giftGiftAmountAndText]: screen('GiftAmountAndText'),
  [ROUTE_NAMES.giftConfirm]: screen('GiftConfirm'),
  [ROUTE_NAMES.giftReceipt]: screen('GiftReceipt'),
  [ROUTE_NAMES.giftHistory]: screen('GiftStackScreen'),
} satisfies BuiltScreens;

import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { BlockedAmount } from '@/core/types/deposit';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    blockList: { accountNumber: string; blockList: BlockedAmount[]; availableBalance?: number };
    depositDetail: { accountNumber: string };
    inquiryIban: { title?: string } | undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.blockList]: screen('BlockList'),
  [ROUTE_NAMES.depositDetail]: screen('DepositDetails'),
  [ROUTE_NAMES.inquiryIban]: screen('InquiryIban'),
} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.depositAndCardTabs.deposit]: screen('DepositAll') };

/** Titles of the screens that aren't built yet. */
export const soon = {
  depositTypes: 'انواع سپرده',
  newDeposit: 'افتتاح سپرده',
  openDepositReceipt: 'رسید افتتاح سپرده',
  signature: 'حق برداشت',
};

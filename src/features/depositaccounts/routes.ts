import type { BuiltScreens } from '@/core/navigation/routeNames';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    depositDetail: { accountNumber: string };
  }
}

export const screens = {} satisfies BuiltScreens;

/** `Deposits`, once it is built. */
export const tabs = {};

/** Titles of the screens that aren't built yet. */
export const soon = {
  blockList: 'مبالغ مسدود',
  depositDetail: 'جزئیات سپرده',
  depositTypes: 'انواع سپرده',
  inquiryIban: 'استعلام شبا',
  newDeposit: 'افتتاح سپرده',
  openDepositReceipt: 'رسید افتتاح سپرده',
  signature: 'حق برداشت',
};

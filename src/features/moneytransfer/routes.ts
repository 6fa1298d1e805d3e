import type { BuiltScreens } from '@/core/navigation/routeNames';
import type { AmountParams, FinalCheckParams } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    amount: AmountParams;
    finalCheck: FinalCheckParams;
  }
}

export const screens = {} satisfies BuiltScreens;

/** `Transfer`, once it is built. */
export const tabs = {};

/** Titles of the screens that aren't built yet. */
export const soon = {
  amount: 'مبلغ انتقال',
  autoTransferList: 'انتقال‌های مستمر',
  autoTransferRegister: 'ثبت انتقال مستمر',
  finalCheck: 'تایید انتقال',
};

import type { BuiltScreens } from '@/core/navigation/routeNames';
import type { PaymentPayload } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    paymentFinalCheck: PaymentPayload;
  }
}

export const screens = {} satisfies BuiltScreens;

/** `Wallet`, once it is built. */
export const tabs = {};

/** Titles of the screens that aren't built yet. */
export const soon = {
  bill: 'قبض',
  billDirectDebit: 'پرداخت خودکار قبض',
  billPayment: 'پرداخت قبض',
  package: 'بسته اینترنت',
  paymentFinalCheck: 'تایید پرداخت',
  receiptPayment: 'رسید پرداخت',
  topUp: 'خرید شارژ',
};

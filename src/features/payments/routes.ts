import { lazyEntry } from '@/core/navigation/lazyEntry';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { ReceiptRecord } from '@/core/types/receipt';
import type { PaymentPayload } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    billDirectDebit: undefined;
    paymentFinalCheck: PaymentPayload;
    receiptPayment: { data: ReceiptRecord } | undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.billDirectDebit]: screen('BillDirectDebit'),
  [ROUTE_NAMES.paymentFinalCheck]: screen('FinalCheck'),
  [ROUTE_NAMES.receiptPayment]: screen('PaymentReceipt'),
} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.tabs.wallet]: lazyScreen(() => import('./tab/Payment')) };

/** Titles of the screens that aren't built yet. */
export const soon = {
  bill: 'قبض',
  billPayment: 'پرداخت قبض',
  package: 'بسته اینترنت',
  topUp: 'خرید شارژ',
};

import { lazyEntry } from '@/core/navigation/lazyEntry';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { ReceiptRecord } from '@/core/types/receipt';
import type { VoiceCommand } from '@/core/types/user';
import type { BillPaymentParams, PaymentPayload } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    bill: { voiceCommand?: VoiceCommand } | undefined;
    billDirectDebit: undefined;
    billPayment: BillPaymentParams;
    package: undefined;
    paymentFinalCheck: PaymentPayload;
    receiptPayment: { data: ReceiptRecord } | undefined;
    topUp: { voiceCommand?: VoiceCommand } | undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.bill]: screen('Bill'),
  [ROUTE_NAMES.billDirectDebit]: screen('BillDirectDebit'),
  [ROUTE_NAMES.billPayment]: screen('BillPayment'),
  [ROUTE_NAMES.package]: screen('PackageCharge'),
  [ROUTE_NAMES.paymentFinalCheck]: screen('FinalCheck'),
  [ROUTE_NAMES.receiptPayment]: screen('PaymentReceipt'),
  [ROUTE_NAMES.topUp]: screen('TopUp'),
} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.tabs.wallet]: lazyScreen(() => import('./tab/Payment')) };

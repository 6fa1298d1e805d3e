import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { ReceiptParams, TransactionDetailsParams } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    receipt: ReceiptParams;
    tavoroTransactions: { selectedTag?: { name: string } } | undefined;
    transactionDetails: TransactionDetailsParams;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.tavoroTransactions]: screen('TavoroTransactions'),
  [ROUTE_NAMES.receipt]: screen('ReceiptScreen'),
  [ROUTE_NAMES.transactionDetails]: screen('TransactionDetails'),
} satisfies BuiltScreens;

import type { BuiltScreens } from '@/core/navigation/routeNames';
import type { StatementRow } from '@/core/types/transaction';
import type { ReceiptParams } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    receipt: ReceiptParams;
    /** A notification knows the reference and the title only. */
    transactionDetails: Partial<
      Pick<
        StatementRow,
        'accountNumber' | 'additionalParams' | 'balance' | 'isTavoro' | 'referenceKey' | 'status' | 'transactionDate'
      >
    > & { code?: string; title?: string };
  }
}

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  receipt: 'رسید',
  tavoroTransactions: 'تراکنش‌های تاورو',
  transactionDetails: 'جزئیات تراکنش',
};

import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { TransactionsApi } from '@/features/transactionhistory';
import { HOW_TO_CHECK_CANCELLATION } from './setup';

/**
 * Cancels an automatic transfer with all its future runs. `sendMoney` tells of a failure even after a long absence. A
 * customer who wasn't told would think it cancelled, while it goes on paying.
 */
export const cancelAutoTransfer = (id: Id) =>
  sendMoney(TransactionsApi.cancelAutomaticTransfer(id), {
    onAnswered: () => showToast('موفقیت آمیز', 'پرداخت خودکار لغو شد.', 'info'),
    howToCheck: HOW_TO_CHECK_CANCELLATION,
  });

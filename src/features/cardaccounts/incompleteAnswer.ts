import { showToast } from '@/core/toast';

/**
 * The toast for a successful answer that lacks the requested data. The HTTP client doesn't tell the customer of those.
 */
export const tellIncompleteAnswer = () => showToast('خطا سمت سرور', 'لطفا دقایقی بعد مجددا تلاش کنید.');

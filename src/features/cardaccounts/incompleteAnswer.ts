import { showToast } from '@/core/toast';

/**
 * The toast for a successful answer that lacks the requested data. The HTTP client itself shows a toast only for failed
 * requests.
 */
export const tellIncompleteAnswer = () => showToast('خطا سمت سرور', 'لطفا دقایقی بعد مجددا تلاش کنید.');

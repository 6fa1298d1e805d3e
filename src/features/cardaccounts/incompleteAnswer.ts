import { showToast } from '@/core/toast';

/** For a successful answer that lacks what was asked for, of which the HTTP client says nothing. */
export const tellIncompleteAnswer = () => showToast('خطا سمت سرور', 'لطفا دقایقی بعد مجددا تلاش کنید.');

import { useEffect } from 'react';
import { showToast } from '@/core/toast';

/** Closes the popup of a card or a deposit that couldn't be loaded. */
export function useCloseIfMissing(
  account: object | undefined,
  { loading, failed }: { loading: boolean; failed: boolean },
  onClose: () => void,
) {
  useEffect(() => {
    if (loading || account) return;
    // The HTTP client has already told the customer of a failed request, but not of an answer that lacks the account.
    if (!failed) showToast('خطا سمت سرور', 'لطفا دقایقی بعد مجددا تلاش کنید.');
    onClose();
  }, [loading, account, failed, onClose]);
}

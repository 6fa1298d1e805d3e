import { useEffect } from 'react';
import { showToast } from '@/core/toast';

/** Closes the popup of a card or a deposit whose load has ended without one. */
export function useCloseIfMissing(
  account: object | undefined,
  { loading, failed }: { loading: boolean; failed: boolean },
  onClose: () => void,
) {
  useEffect(() => {
    if (loading || account) return;
    // Of a failed request the HTTP client has told; of an answer without the account nobody has.
    if (!failed) showToast('خطا سمت سرور', 'لطفا دقایقی بعد مجددا تلاش کنید.');
    onClose();
  }, [loading, account, failed, onClose]);
}

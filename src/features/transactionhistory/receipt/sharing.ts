import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { session } from '@/core/session';
import { showToast } from '@/core/toast';
import type { ReceiptRecord } from '@/core/types/receipt';
import { shareText } from '@/core/util/shareText';
import { toBase64 } from '@/platform/digests/base64';
import { share } from '@/platform/share';
import { TransactionsApi } from '../api';

const NAME = 'رسید';

/** PDF readers look for this signature in the first kilobyte. */
const isPdf = (bytes: Uint8Array) => String.fromCharCode(...bytes.subarray(0, 1024)).includes('%PDF-');

/** `content` is a data URI. */
export const shareToFiles = (content: string) => share.file({ name: NAME, content });

export const shareToLink = ({ receiptAsText = '', receiptUrl }: ReceiptRecord) =>
  shareText({ title: NAME, message: receiptAsText, url: receiptUrl || undefined });

/** Downloads the bank's PDF of a receipt and shares it with other apps: `const [sendPdf, downloading] = …`. */
export function useReceiptPdf({ receiptPdfUrl }: ReceiptRecord) {
  const isMounted = useIsMounted();
  return useLockedRequest(async () => {
    if (!receiptPdfUrl) return;
    const { data } = await TransactionsApi.getReceiptPdf(receiptPdfUrl);
    // Otherwise the system's share sheet could open over another screen, or over the lock.
    if (!isMounted.current || !session.isOpen()) return;
    const bytes = new Uint8Array(data ?? new ArrayBuffer(0));
    if (isPdf(bytes)) await shareToFiles(`data:application/pdf;base64,${toBase64(bytes)}`);
    else showToast('خطا', 'فایل رسید از بانک دریافت نشد. لطفا دوباره تلاش کنید.');
  });
}

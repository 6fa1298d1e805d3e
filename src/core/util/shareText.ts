import { share } from '@/platform/share';
import type { SharedText } from '@/platform/share/types';
import { toasts } from '../toast';

/** Offers a text to other apps. Where a browser can't, the customer is told that it was copied. */
export const shareText = async (text: SharedText) => {
  try {
    if ((await share.text(text)) === 'copied') toasts.show({ type: 'copy', text1: 'متن کپی شد.', position: 'top' });
  } catch {
    // Nothing was shared, and the customer can press again.
  }
};

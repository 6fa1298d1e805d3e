import { share } from '@/platform/share';
import type { SharedText } from '@/platform/share/types';
import { toasts } from '../toast';
import { tellNotCopied } from './clipboard';

interface Shared extends SharedText {
  /** Tells the customer that the text was copied, where a browser can't offer it to other apps. */
  copied?: string;
}

/** Offers a text to other apps. */
export const shareText = async ({ copied = 'متن کپی شد.', ...text }: Shared) => {
  try {
    if ((await share.text(text)) === 'copied') toasts.show({ type: 'copy', text1: copied, position: 'top' });
  } catch {
    tellNotCopied();
  }
};

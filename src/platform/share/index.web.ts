import { clipboard } from '../clipboard';
import { fromBase64 } from '../digests/base64';
import { oneText, readFile } from './content';
import type { Share } from './types';

/** Whether the browser showed its sheet. Some have none, others refuse when the customer's touch was too long ago. */
const offer = async (data: ShareData) => {
  if (!navigator.canShare?.(data)) return false;
  try {
    // eslint-disable-next-line app/browsers -- browsers with `canShare` have it
    await navigator.share(data);
    return true;
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError';
  }
};

const save = (file: File) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

export const share: Share = {
  text: async (text) => {
    if (await offer({ title: text.title, text: text.message, url: text.url })) return 'offered';
    await clipboard.copy(oneText(text));
    return 'copied';
  },
  file: async (shared) => {
    const { name, type, base64 } = readFile(shared);
    const file = new File([fromBase64(base64)], name, { type });
    if (await offer({ files: [file], title: shared.name })) return 'offered';
    save(file);
    return 'saved';
  },
};

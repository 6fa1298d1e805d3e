import { clipboard } from '@/platform/clipboard';
import { showToast, toasts, type Toast } from '../toast';
import { findTypeOfNumber, getTypeOfNumberToPersian } from './accountNumbers';

/** An account number as it is copied or shared: with its kind, its owner and a last line, such as the bank's address. */
export const formatClipBoardText = (number: string, owner?: string | null, lastLine?: string | null) => {
  const end = lastLine ?? '';
  if (findTypeOfNumber(number) === 'digitalRial') return `شناسه کیف پول: ${number}\nدارنده کیف: ${owner ?? ''}\n${end}`;
  const kind = getTypeOfNumberToPersian(number) || 'سپرده';
  return (number && `شماره ${kind}: ${number}\n `) + (owner ? `صاحب ${kind}: ${owner}\n` : '') + end;
};

export const tellNotCopied = () => showToast('کپی انجام نشد', 'دستگاه شما اجازه کپی نداد.');

/** Copies a text as it stands. `title` tells the customer what was copied. */
export const copyToClipBoardWithRawValue = (text: string, title?: string, position: Toast['position'] = 'top') => {
  clipboard
    .copy(text)
    .then(
      () => toasts.show({ type: 'copy', text1: title, position, visibilityTime: 2000, autoHide: true }),
      tellNotCopied,
    );
};

export const copyToClipBoard = (
  number: string,
  title?: string,
  position?: Toast['position'],
  owner?: string | null,
  lastLine?: string | null,
) => copyToClipBoardWithRawValue(formatClipBoardText(number, owner, lastLine), title, position);

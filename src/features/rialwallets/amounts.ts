import { showToast } from '@/core/toast';
import type { Limits } from '@/core/types/common';
import { persianNumberToEnglish } from '@/core/util/digits';
import { getMoney } from '@/core/util/money';

/** The digits of an amount field's text. Zero is no amount. */
export const rialsIn = (text: string) => persianNumberToEnglish(text).replace(/\D/g, '').replace(/^0+/, '');

/** Only the maximum holds while typing: every amount begins as one below the minimum. */
export const mayBeTyped = (text: string, limits?: Limits) =>
  Number(rialsIn(text)) <= (limits?.max ?? Number.MAX_SAFE_INTEGER);

/** Whether a typed amount may be sent. If not, the customer is told why. */
export function checkMinimum(amount: string, limits?: Limits) {
  const least = limits?.min ?? 0;
  if (Number(amount) >= least) return true;
  showToast('مقدار غیر مجاز', `حداقل مبلغ ${getMoney(least)} ریال است.`);
  return false;
}

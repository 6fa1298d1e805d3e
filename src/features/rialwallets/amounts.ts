import { showToast } from '@/core/toast';
import type { Limits } from '@/core/types/common';
import { getMoney } from '@/core/util/money';

/** Whether a typed amount may be sent. If not, the customer is told why. */
export function checkMinimum(amount: string, limits?: Limits) {
  const least = limits?.min ?? 0;
  if (Number(amount) >= least) return true;
  showToast('مقدار غیر مجاز', `حداقل مبلغ ${getMoney(least)} ریال است.`);
  return false;
}

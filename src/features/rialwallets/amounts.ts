import { showToast } from '@/core/toast';
import type { Limits } from '@/core/types/common';
import { getMoney } from '@/core/util/money';

/** Whether the typed amount is high enough. If not, a toast says so. */
export function checkMinimum(amount: string, limits?: Limits) {
  const least = limits?.min ?? 0;
  if (Number(amount) >= least) return true;
  showToast('مقدار غیر مجاز', `حداقل مبلغ ${getMoney(least)} ریال است.`);
  return false;
}

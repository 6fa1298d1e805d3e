import { showToast } from '@/core/toast';

const MOST_TAGS = 3;

/** Whether a transaction can have this many tags. If not, a toast says so. */
export function checkTagLimitation(chosen: readonly unknown[]) {
  if (chosen.length <= MOST_TAGS) return true;
  showToast('خطا در تعداد برچسب‌ها', 'حداکثر ۳ برچسب به‌ازای یک تراکنش می‌توانید انتخاب کنید.');
  return false;
}

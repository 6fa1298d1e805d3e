/*
 * Shows a static page that explains the service in two lines; it holds no state and sends no
 * request.
 */
import { PaymentLayout } from '@/components';
import { Explanation } from './Explanation';

export const TesmoInfo = () => (
  <PaymentLayout title="درباره تسمو" hasBack>
    <Explanation
      title="تسمو"
      lines={['- این سرویس روی شماره موبایل شما فعال می‌شود.', '- برای فعال‌سازی، در ادامه بسته پیامکی خریداری کنید.']}
    />
  </PaymentLayout>
);

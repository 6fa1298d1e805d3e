/*
 * Lists the toasts for a gallery. Some states draw Toast or CopyToast directly with a fixed
 * config, so no timer takes them away. The last two are buttons that send a message through the
 * toast module instead, and a ToastHost has to be mounted for it to appear.
 */
import { Button } from '@/components/button/Button';
import { showToast, toasts } from '@/core/toast';
import { CopyToast } from './CopyToast';
import { Toast } from './Toast';

/**
 * Toast needs this function for its close button, which therefore does nothing here.
 */
const hide = () => undefined;

export const states = {
  error: () => (
    <Toast config={{ type: 'error', text1: 'خطا', text2: 'موجودی حساب مبدا برای این انتقال کافی نیست.', hide }} />
  ),
  info: () => <Toast config={{ type: 'info', text1: 'شماره تلفن با موفقیت تغییر کرد.', hide }} />,
  'long texts': () => (
    <Toast
      config={{
        type: 'error',
        text1: 'برقراری ارتباط با بانک ممکن نشد',
        text2:
          'اتصال اینترنت گوشی خود را بررسی کنید و دوباره تلاش کنید. اگر مبلغی از حساب شما کم شده است، وضعیت انتقال را در فهرست تراکنش‌ها ببینید.',
        hide,
      }}
    />
  ),
  copy: () => <CopyToast config={{ text1: 'شماره کارت کپی شد.' }} />,
  shown: () => <Button buttonLabel="نمایش خطا" onSubmit={() => showToast('خطا', 'موجودی کافی نیست.')} />,
  low: () => (
    <Button buttonLabel="کپی" onSubmit={() => toasts.show({ type: 'copy', text1: 'کپی شد.', position: 'bottom' })} />
  ),
};

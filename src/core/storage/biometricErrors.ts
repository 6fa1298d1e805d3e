import { keyboard } from '@/platform/keyboard';
import { os } from '@/platform/os';
import { emitEvent, Events } from '../events';
import { getBiometricErrorCounter } from '../statestore/app/actions';
import { store } from '../statestore/store';
import { showOverLock } from '../toast';

const SENSOR = 'خطای حسگر زیستی';
const NEEDED = ['نیاز به حسگرزیستی', 'برای انجام این عملیات نیاز به حسگرزیستی وجود دارد.'] as const;

/** What the customer is told, by the code of Android's prompt. */
const MESSAGES: { readonly [code: string]: readonly [title: string, text: string] | undefined } = {
  1: [SENSOR, 'مشکل در سخت افزار حسگر زیستی وجود دارد.'],
  2: [SENSOR, 'ERROR_UNABLE_TO_PROCESS'],
  3: ['خطا در زمان‌بر بودن درخواست', 'عملیات فعلی بیش از حد طولانی است و زمان آن تمام شده است.'],
  4: ['خطای ذخیره‌سازی', 'فضای کافی برای ذخیره‌سازی وجود ندارد.'],
  5: ['عدم دسترسی به حسگرزیستی', 'این عملیات لغو شد زیرا حسگرزیستی شما در دسترس نیست.'],
  7: [
    'استفاده مکرر از حسگرزیستی',
    'به دلیل تلاش های زیاد، حسگرزیستی قفل شده است. این عمل پس از ۵ تلاش ناموفق رخ می دهد. ۳۰ ثانیه بعد مجدد تلاش کنید.',
  ],
  8: [SENSOR, 'ERROR_VENDOR'],
  9: ['استفاده مکرر از حسگرزیستی', 'به دلیل تلاش های زیاد، حسگرزیستی قفل شده است.'],
  10: NEEDED,
  11: [
    'حسگرزیستی تنظیم نشده است.',
    'برای استفاده از تمام امکانات تاورو، در بخش تنظیمات گوشی حسگرزیستی خود را فعال کنید.',
  ],
  12: ['خطای حسگر', 'دستگاه سخت افزار مربوط به احراز هویت توسط حسگر زیتسی را ندارد.'],
  13: NEEDED,
  14: [SENSOR, 'ERROR_NO_DEVICE_CREDENTIAL'],
  15: [SENSOR, 'ERROR_SECURITY_UPDATE_REQUIRED'],
};

/** The keychain's message is a list such as "code: 13, msg: Cancelled". */
const codeIn = (error: unknown) => {
  const message = error instanceof Error ? error.message : '';
  const pieces = message.split(',').map((piece) => piece.split(':').map((part) => part.trim()));
  return pieces.reverse().find(([key]) => key === 'code')?.[1];
};

/**
 * Whether a guarded entry can never be read again. When the owner removes the phone's screen lock, Android destroys the
 * keys of such entries; reading them then fails without a code of the prompt.
 */
export const isLost = (error: unknown) => os !== 'ios' && codeIn(error) === undefined;

/** The customer has left the app or closed the prompt, or pressed its button to go on without it. */
const REFUSED = ['5', '10', '13'];

/** Counts the failure. Returns true when it is time to offer that biometric checks be switched off. */
const countFailure = (isSignIn: boolean) => {
  const { errorCount, biometricErrorCounter } = store.getState().app;
  if (!isSignIn) store.dispatch(getBiometricErrorCounter(errorCount + 1));
  keyboard.dismiss();
  return errorCount > 0 && errorCount % biometricErrorCounter === 0;
};

/** Tells the customer why the prompt failed. iOS does that by itself. */
export const handleErrorCode = (error: unknown, isSignIn = false) => {
  if (os === 'ios') return;
  const code = codeIn(error) ?? '';
  // A sign-in has the password as well: choosing it is no error.
  if (isSignIn && REFUSED.includes(code)) return;
  const message = MESSAGES[code];
  if (message) showOverLock(...message);
  else if (countFailure(isSignIn)) emitEvent(Events.biometric, { show: true });
  else showOverLock('خطای حسگر', 'در استفاده از حسگرزیستی خطایی پیش آمده است.');
};

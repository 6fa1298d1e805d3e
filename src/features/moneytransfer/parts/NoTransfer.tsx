import { EmptyScreen } from '@/components';
import { Images } from '@/theme/images';

const MESSAGE = [
  ' برای انتقال وجه هیچ سپرده و کارتی ندارید.',
  '  شما می‌توانید با احراز هویت، سپرده بانکی افتتاح کنید و یا کارت بانک‌های دیگر را به لیست کارت‌های خود اضافه کنید.',
].join('\n');

/** Shown to customers who have no account to transfer from. */
export const NoTransfer = () => <EmptyScreen source={Images.noCard} hasLottie={false} message={MESSAGE} />;

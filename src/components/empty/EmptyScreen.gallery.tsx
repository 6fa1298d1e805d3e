import { Images } from '@/theme/images';
import { EmptyScreen } from './EmptyScreen';

export const states = {
  smiling: () => <EmptyScreen message="هنوز پرداختی انجام نداده‌اید." />,
  'other picture': () => (
    <EmptyScreen
      source={Images.noDeposit}
      hasLottie={false}
      message="شما سپرده‌ای ندارید."
      message2="برای افتتاح سپرده، از بخش سرویس‌ها اقدام کنید."
    />
  ),
};

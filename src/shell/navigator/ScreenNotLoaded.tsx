import { Button } from '@/components/button/Button';
import { GrayButton } from '@/components/button/GrayButton';
import { goBack } from '@/core/navigation/navigation';
import { Notice } from '../Notice';

const half = { flex: 1 };

/** Tells a customer who has lost the connection why the page isn't there. */
export const ScreenNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <Notice title="این صفحه باز نشد." text="اتصال اینترنت خود را بررسی کنید و دوباره تلاش کنید.">
    <GrayButton label="بازگشت" onPress={goBack} style={half} />
    <Button buttonLabel="تلاش مجدد" onSubmit={onRetry} wrapperStyle={half} />
  </Notice>
);

import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Button, GrayButton } from '@/components';
import { Notice } from '@/components/notice/Notice';

const half = { flex: 1 };

/** Tells a customer who has lost the connection why the page isn't there. */
export const ScreenNotLoaded = ({ onRetry }: { onRetry: () => void }) => {
  // There is none around what lies over all screens.
  const screen = useContext(NavigationContext);
  return (
    <Notice title="این صفحه باز نشد." text="اتصال اینترنت خود را بررسی کنید و دوباره تلاش کنید.">
      {screen?.canGoBack() && <GrayButton label="بازگشت" onPress={screen.goBack} style={half} />}
      <Button buttonLabel="تلاش مجدد" onSubmit={onRetry} wrapperStyle={half} />
    </Notice>
  );
};

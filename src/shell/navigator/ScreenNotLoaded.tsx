import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Button, GrayButton } from '@/components';
import { Notice } from '@/components/notice/Notice';

const half = { flex: 1 };

interface Props {
  onRetry: () => void;
  text?: string;
}

/** Tells the customer why the page isn't there, which is mostly a lost connection. */
export const ScreenNotLoaded = ({ onRetry, text = 'اتصال اینترنت خود را بررسی کنید و دوباره تلاش کنید.' }: Props) => {
  // Undefined in sheets and widgets that lie outside any screen.
  const screen = useContext(NavigationContext);
  return (
    <Notice title="این صفحه باز نشد." text={text}>
      {screen?.canGoBack() && <GrayButton label="بازگشت" onPress={screen.goBack} style={half} />}
      <Button buttonLabel="تلاش مجدد" onSubmit={onRetry} wrapperStyle={half} />
    </Notice>
  );
};

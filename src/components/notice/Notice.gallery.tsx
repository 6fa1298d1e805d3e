/*
 * A sample of `Notice` with two buttons that share the row equally. The box has a fixed height
 * because the notice fills its parent with `flex: 1`.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { GrayButton } from '@/components/button/GrayButton';
import { Notice } from './Notice';

const nothing = () => undefined;

export const states = {
  'with a way on': () => (
    <View style={{ height: 240 }}>
      <Notice title="صفحه باز نشد" text="اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.">
        <Button buttonLabel="تلاش مجدد" onSubmit={nothing} wrapperStyle={{ flex: 1 }} />
        <GrayButton label="بازگشت" onPress={nothing} style={{ flex: 1 }} />
      </Notice>
    </View>
  ),
};

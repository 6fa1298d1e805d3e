import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Label } from '@/components/label/Label';
import { Colors } from '@/theme/colors';
import { PasswordInput } from './PasswordInput';

type Props = ComponentProps<typeof PasswordInput>;

const Field = ({ value: given = '', ...props }: Props) => {
  const [value, setValue] = useState(given);
  return <PasswordInput {...props} value={value} onChangeText={setValue} disabled={!value} />;
};

const OnGreen = (props: Props) => (
  <View style={{ padding: 32, backgroundColor: Colors.secondary }}>
    <Field
      lable="کلمه عبور"
      description="کلمه عبور را وارد کنید"
      leftAction
      leftActionSubmit={() => undefined}
      hasSubmit
      onSubmit={() => undefined}
      {...props}
    />
  </View>
);

export const states = {
  empty: () => <OnGreen />,
  typed: () => <OnGreen value="tavoro1234" />,
  loading: () => <OnGreen value="tavoro1234" loading editable={false} />,
  wrong: () => <OnGreen value="tavoro123" hasError error="عدم تطابق کلمه عبور" />,
  'on a sheet': () => (
    <Field
      value="tavoro1234"
      aria-label="کلمه عبور جدید"
      customLabel={() => <Label label="کلمه عبور جدید" />}
      description="کلمه عبور باید دست‌کم ۸ کاراکتر، یک حرف انگلیسی و یک رقم داشته باشد."
      descriptionColor={Colors.dark}
      svgColor={Colors.lightDark}
      borderColor={Colors.shadow}
    />
  ),
  'not secret': () => (
    <Field
      aria-label="کد معرف"
      value="AB12CD"
      secureTextEntryProps
      svgColor={Colors.lightDark}
      borderColor={Colors.shadow}
    />
  ),
};

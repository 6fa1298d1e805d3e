/*
 * Sample states for the buttons: the main button's variants first, then the secondary one, the two
 * side by side, the icon buttons and the back button. The handlers do nothing, so a press has no
 * effect beyond the button's own reaction.
 */
import { View } from 'react-native';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { BackButton } from './BackButton';
import { Button } from './Button';
import { CloseButton } from './CloseButton';
import { GrayButton } from './GrayButton';

/**
 * `as const` keeps the literal types; as a plain `string`, the direction wouldn't fit a view's
 * style.
 */
const row = { flexDirection: 'row', gap: SPACE_AROUND.medium, alignItems: 'center' } as const;

export const states = {
  main: () => <Button buttonLabel="ادامه" onSubmit={() => undefined} />,
  forwards: () => <Button buttonLabel="مرحله بعد" hasIcon onSubmit={() => undefined} />,
  'with an icon': () => <Button buttonLabel="افزودن کارت" icon="Plus" onSubmit={() => undefined} />,
  // Has no `onSubmit`, since this state is about the look while waiting.
  loading: () => <Button buttonLabel="ادامه" isLoading />,
  disabled: () => <Button buttonLabel="ادامه" disabled onSubmit={() => undefined} />,
  // Background and shadow are separate props, so both are set to change the colour of the whole
  // button.
  danger: () => (
    <Button buttonLabel="حذف" backgroundColor={Colors.danger} shadowColor={Colors.danger} onSubmit={() => undefined} />
  ),
  // `type` selects the grey button, which still takes `buttonLabel` and `onSubmit` like the main
  // one.
  secondary: () => <Button type="SECONDARY" buttonLabel="انصراف" icon="Close" onSubmit={() => undefined} />,
  'secondary, disabled': () => <Button type="SECONDARY" buttonLabel="انصراف" disabled onSubmit={() => undefined} />,
  'side by side': () => (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      <Button buttonLabel="تایید" wrapperStyle={{ width: '48%' }} onSubmit={() => undefined} />
      <GrayButton label="انصراف" style={{ width: '48%' }} onPress={() => undefined} />
    </View>
  ),
  // An icon has no visible text, so the first button gets a label for screen readers. The two
  // close buttons show the default look and the grey one that `HotBar` uses.
  icons: () => (
    <View style={row}>
      <Button type="ICON" accessibilityLabel="افزودن" onPress={() => undefined} />
      <CloseButton onPress={() => undefined} />
      <CloseButton name="Close" color={Colors.lightDark} stroke={Colors.lightDark} onPress={() => undefined} />
    </View>
  ),
  // The back button is positioned absolutely and drawn in a light colour, so it needs a parent
  // with a height and a dark background to be visible.
  back: () => (
    <View style={{ height: 60, backgroundColor: Colors.secondary }}>
      <BackButton backArrow />
    </View>
  ),
};

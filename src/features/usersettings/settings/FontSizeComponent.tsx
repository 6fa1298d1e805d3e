/*
 * Lets the customer try a font size on a sample text before saving it. The slider changes only the
 * local value; saving writes it to the store, sends it to the bank and calls onPress.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, CustomText, SliderInput } from '@/components';
import { reportUnlessTold } from '@/core/net/errors';
import { PreferenceApi } from '@/core/net/PreferenceApi';
import { getFontSizeRatio } from '@/core/statestore/settings/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';

const SAMPLE =
  'اپلیکشن تاورو قابلیت تغییر اندازه فونت نمایش داده به شما را دارد می‌توانید با ابزار زیر اندازه فونت ها را کاهش یا افزایش دهید.';

/** The new size is applied at once. The bank stores it for the next sign-in. */
export const FontSizeComponent = ({ onPress }: { onPress: () => void }) => {
  const dispatch = useAppDispatch();
  // The stored ratio is only the starting point, and later changes to the store don't move the
  // slider. Moves are rounded to two decimals, so 1.1000001 is kept as 1.1 and described as 110
  // percent.
  const [value, setValue] = useState(useAppSelector((state) => state.settings.fontSizeRatio));

  const onSave = () => {
    dispatch(getFontSizeRatio(value));
    // Not awaited: a failure is reported, but the chosen size stays in the store and onPress runs
    // anyway.
    PreferenceApi.updatePreference('FONT_SIZE', { value }).catch(reportUnlessTold);
    onPress();
  };

  return (
    <View style={styles.sheet}>
      <ScrollView tabIndex={0} style={styles.sample} contentContainerStyle={styles.words}>
        <CustomText textMessage={SAMPLE} thin customFontSizeRatio={value} centred />
      </ScrollView>
      <SliderInput
        minimumValue={0.9}
        maximumValue={1.2}
        step={0.1}
        value={value}
        getValue={(moved) => setValue(Number(moved.toFixed(2)))}
        accessibilityLabel="اندازه فونت"
        valueText={`${Math.round(value * 100)} درصد`}
      />
      <Button buttonLabel="ذخیره" onSubmit={onSave} />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  sample: { flex: 1, borderRadius: ROUND.medium, backgroundColor: Colors.light },
  words: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: SPACE_AROUND.medium },
});

import { useState, type Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { CustomTextInput, type TextInputRef } from '@/components';
import { Colors } from '@/theme/colors';
import { IranSans } from '@/theme/fonts';
import { ROUND } from '@/theme/sizes';

interface Props {
  ref?: Ref<TextInputRef>;
  label: string;
  value?: string;
  maxLength: number;
  onChangeText: (digits: string) => void;
  style?: StyleProp<TextStyle>;
}

/** A field for one group of digits of a number plate. */
export const PlateInput = ({ label, value = '', maxLength, style, ...input }: Props) => {
  const [isFocused, setFocused] = useState(false);
  return (
    <CustomTextInput
      {...input}
      aria-label={label}
      keyboardType="number-pad"
      writingDirection="ltr"
      value={value}
      maxLength={maxLength}
      placeholder={Array(maxLength).fill('–').join(' ')}
      placeholderTextColor={Colors.shadow}
      selectTextOnFocus={value.length === maxLength && !isFocused}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.cell, isFocused && styles.focused, style]}
    />
  );
};

const styles = StyleSheet.create({
  cell: {
    minWidth: 0,
    paddingHorizontal: 0,
    textAlign: 'center',
    fontFamily: IranSans.demiBold,
    fontSize: 32,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: ROUND.small,
  },
  focused: { borderColor: Colors.button, backgroundColor: Colors.headerList },
});

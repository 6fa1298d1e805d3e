import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { VazirFont } from '@/theme/fonts';
import { BESIDE_CLEAR, InputButton } from './InputButton';

export interface ChosenValueProps {
  onPress?: () => void;
  /** Rendered in place of the text, for instance the chosen deposit. */
  customTemplate?: ReactNode;
  /** Merged into the styles of the text and of the box around it. */
  pressableStyle?: StyleProp<TextStyle & ViewStyle>;
  /** Shows the state of the list to choose from: loading, or failed. */
  button?: boolean;
  loading?: boolean;
  responseError?: boolean;
  onButtonInput?: () => void;
}

interface Props extends ChosenValueProps {
  text: string;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  placeholderColor: string;
  label?: string;
  testID?: string;
  height: number;
  disabled: boolean;
  /** True while a button that clears the field is shown at its end, which needs space. */
  canClear: boolean;
  textStyle: StyleProp<TextStyle>;
  style: StyleProp<ViewStyle>;
}

/** The contents of a field whose value is chosen rather than typed. */
export const ChosenValue = ({
  text,
  placeholder,
  placeholderColor,
  label,
  testID,
  height,
  disabled,
  canClear,
  textStyle,
  style,
  onPress,
  customTemplate,
  pressableStyle,
  button = false,
  loading = false,
  responseError = false,
  onButtonInput,
}: Props) => {
  const { color, fontFamily, fontSize } = StyleSheet.flatten(textStyle) ?? {};
  const hasButton = button && (loading || responseError);
  return (
    <>
      <Press
        testID={testID}
        aria-label={customTemplate ? undefined : [label, text || placeholder].filter(Boolean).join('، ')}
        onPress={onPress}
        disabled={disabled}
        style={[styles.area, { minHeight: height }, style, hasButton && canClear && styles.shorter]}
      >
        {customTemplate ?? (
          <CustomText
            textMessage={text || placeholder}
            numberOfLines={1}
            fontSize={fontSize}
            fontFamily={text ? fontFamily : VazirFont.thin}
            textStyle={[text ? color !== undefined && { color } : { color: placeholderColor }, pressableStyle]}
            style={pressableStyle}
          />
        )}
      </Press>
      {hasButton && (
        <InputButton
          height={height}
          isBesideClear={canClear}
          loading={loading}
          responseError={responseError}
          onPress={disabled ? undefined : onButtonInput}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  shorter: { marginEnd: BESIDE_CLEAR },
});

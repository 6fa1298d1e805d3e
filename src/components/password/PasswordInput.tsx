import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { ErrorLine } from '@/components/input/ErrorLine';
import { SubmitField, type SubmitFieldProps } from '@/components/input/SubmitField';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { addEventListener, Events } from '@/core/events';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props extends Omit<SubmitFieldProps, 'icon' | 'color' | 'backgroundColor' | 'action' | 'secureTextEntry'> {
  lable?: string;
  /** Rendered in place of the label. */
  customLabel?: () => ReactNode;
  labelColor?: string;
  description?: string;
  descriptionColor?: string;
  /** Shows a link for customers who have forgotten the password. */
  leftAction?: boolean;
  leftActionSubmit?: () => void;
  /** Shows the arrow button that submits the password. */
  hasSubmit?: boolean;
  hasError?: boolean;
  error?: string;
  hasIcon?: boolean;
  svgColor?: string;
  inputBackgroundColor?: string;
  /** True shows the text, in spite of the name: it is no secret. */
  secureTextEntryProps?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A field for a password, which is hidden until the customer presses the eye icon. Its default colours are for the
 * green sign-in pages.
 */
export const PasswordInput = ({
  lable,
  customLabel,
  labelColor = Colors.light,
  description,
  descriptionColor = Colors.light,
  leftAction = false,
  leftActionSubmit,
  hasSubmit = false,
  onSubmit,
  hasError = false,
  error,
  hasIcon = true,
  svgColor = Colors.primary,
  borderColor = Colors.primary,
  inputBackgroundColor = Colors.light,
  secureTextEntryProps = false,
  style,
  ...field
}: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  // Whoever has looked at one text hasn't asked to see the next.
  if (!isHidden && !field.value) setIsHidden(true);

  // An absence empties the field, but with "redo" it would show what was typed before. A new one remembers nothing.
  const [absences, setAbsences] = useState(0);
  useEffect(() => addEventListener(Events.longAbsence, () => setAbsences((count) => count + 1)), []);

  return (
    <View style={style}>
      {customLabel
        ? customLabel()
        : lable && (
            <CustomText
              textMessage={lable}
              color={labelColor}
              fontSize={FontSize.medium}
              customFontSizeRatio={1}
              style={styles.label}
            />
          )}
      <SubmitField
        key={absences}
        testID="passwordInput"
        aria-label={lable}
        {...field}
        onSubmit={hasSubmit ? onSubmit : undefined}
        secureTextEntry={!secureTextEntryProps && isHidden}
        icon={hasIcon ? 'Lock' : undefined}
        color={hasError ? Colors.danger : svgColor}
        borderColor={hasError ? Colors.danger : borderColor}
        backgroundColor={inputBackgroundColor}
        action={
          !secureTextEntryProps &&
          !!field.value && (
            <Press
              onPress={() => setIsHidden(!isHidden)}
              wide
              aria-label={isHidden ? 'نمایش کلمه عبور' : 'پنهان کردن کلمه عبور'}
            >
              <Svg name={isHidden ? 'Show' : 'Hide'} size={24} color={isHidden ? Colors.primary : Colors.lightDark} />
            </Press>
          )
        }
      />
      {(description || leftAction) && (
        <View style={styles.help}>
          <CustomText
            {...SmallPrint}
            textMessage={description}
            color={descriptionColor}
            customFontSizeRatio={1}
            style={styles.description}
          />
          {leftAction && (
            <Press onPress={leftActionSubmit} wide>
              <CustomText
                textMessage="فراموشی کلمه عبور"
                color={labelColor}
                fontSize={FontSize.xSmall}
                customFontSizeRatio={1}
              />
            </Press>
          )}
        </View>
      )}
      <ErrorLine
        text={hasError ? error : undefined}
        isOnGreen={descriptionColor === Colors.light}
        style={styles.error}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  label: { marginHorizontal: SPACE_AROUND.medium, marginBottom: SPACE_AROUND.small },
  help: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACE_AROUND.medium,
    marginTop: SPACE_AROUND.small,
    marginHorizontal: SPACE_AROUND.medium,
  },
  description: { flex: 1 },
  error: { marginTop: SPACE_AROUND.xSmall },
});

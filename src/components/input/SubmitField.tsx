import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, INPUT_ICON_SIZE, ROUND } from '@/theme/sizes';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

export interface SubmitFieldProps extends Omit<CustomTextInputProps, 'style' | 'writingDirection' | 'hasFontFamily'> {
  icon?: IconName;
  /** The colour of the icon, and of the border unless `borderColor` is set. */
  color?: string;
  borderColor?: string;
  backgroundColor?: string;
  /** Shows the arrow button, which submits what was typed, as the keyboard does too. */
  onSubmit?: () => void;
  /** Disables the arrow, because there is nothing to submit yet. */
  disabled?: boolean;
  loading?: boolean;
  /** Rendered beside the arrow, such as the eye icon of a password. */
  action?: ReactNode;
  boxStyle?: StyleProp<ViewStyle>;
}

/** The large field of a sign-in page, with an arrow button that submits it. */
export const SubmitField = ({
  icon,
  color = Colors.primary,
  borderColor = color,
  backgroundColor = Colors.light,
  onSubmit,
  disabled = false,
  loading = false,
  action,
  boxStyle,
  ...typing
}: SubmitFieldProps) => (
  <View style={[styles.box, !onSubmit && styles.withoutArrow, { borderColor, backgroundColor }, boxStyle]}>
    {onSubmit && (
      <Press
        onPress={onSubmit}
        disabled={disabled || loading}
        wide
        testID="submit"
        aria-label="ادامه"
        aria-busy={loading}
        style={[styles.submit, disabled && !loading && styles.pale]}
      >
        {loading ? (
          <ActivityIndicator aria-hidden size="small" color={Colors.light} />
        ) : (
          <Svg name="ArrowRight2" size={24} color={Colors.light} />
        )}
      </Press>
    )}
    {action}
    <CustomTextInput
      selectionColor={Colors.primary}
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      {...typing}
      writingDirection="ltr"
      style={[styles.text, typing.secureTextEntry && styles.dots]}
    />
    {icon && <Svg name={icon} size={INPUT_ICON_SIZE} color={color} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.large,
    height: 50,
    paddingStart: INNER_CARD_SPACE.xSmall,
    paddingEnd: INNER_CARD_SPACE.medium,
    borderWidth: 1,
    borderRadius: ROUND.medium,
  },
  withoutArrow: { paddingStart: INNER_CARD_SPACE.medium },
  submit: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.primary,
    zIndex: 1,
  },
  pale: { backgroundColor: 'rgba(20, 181, 115, 0.3)' },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: Colors.dark,
    fontFamily: IranSans.medium,
    fontSize: FontSize.large,
  },
  dots: { letterSpacing: 4 },
});

import { useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press, type PressProps } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { haste } from '@/core/haste';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { usePressProtection } from './usePressProtection';

export interface MainButtonProps extends Pick<PressProps, 'final' | 'disabled' | 'testID'> {
  buttonLabel?: string;
  /** Called on a press. If it returns a promise, further presses are ignored until that settles. */
  onSubmit?: () => unknown;
  /** Called before `onSubmit`, which is called only if this returns true. */
  checkValidation?: () => boolean;
  isLoading?: boolean;
  icon?: IconName;
  /** Shows an arrow after the label. */
  hasIcon?: boolean;
  backgroundColor?: string;
  shadowColor?: string;
  noShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export const MainButton = ({
  buttonLabel,
  onSubmit,
  checkValidation,
  disabled = false,
  isLoading = false,
  icon,
  hasIcon = false,
  backgroundColor = Colors.button,
  shadowColor,
  noShadow = false,
  style,
  wrapperStyle,
  ...press
}: MainButtonProps) => {
  const submit = usePressProtection(onSubmit, checkValidation, disabled);
  // The page may have been in sight before, without the button.
  useLayoutEffect(() => haste.change(), []);
  const face = [
    Common.button,
    disabled && !isLoading ? Common.disabledButton : { backgroundColor },
    shadowColor !== undefined && { boxShadow: `0 5px 13px ${shadowColor}66` },
    (noShadow || disabled) && Common.noShadow,
  ];
  const color = disabled ? Colors.lightDark : Colors.light;
  return (
    <View style={wrapperStyle}>
      {isLoading ? (
        <View role="progressbar" aria-label={buttonLabel ?? 'در حال انجام'} style={face}>
          <ActivityIndicator aria-hidden color={Colors.light} />
        </View>
      ) : (
        <Press {...press} onPress={submit} disabled={disabled} style={[face, styles.row, style]}>
          {icon && <Svg name={icon} size={24} color={color} style={styles.icon} />}
          <CustomText textMessage={buttonLabel} color={color} />
          {hasIcon && <Svg name="ArrowLeft" size={14} color={color} style={styles.arrow} />}
        </Press>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginEnd: SPACE_AROUND.small },
  arrow: { position: 'absolute', end: SPACE_AROUND.medium },
});

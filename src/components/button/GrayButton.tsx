import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press, type PressProps } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

export interface GrayButtonProps extends Pick<PressProps, 'onPress' | 'final' | 'disabled' | 'testID'> {
  label?: string;
  icon?: IconName;
  iconColor?: string;
  iconStroke?: string;
  iconSize?: number;
  color?: string;
  background?: string;
  /** The background while it is pressed. */
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says when there is only an icon. */
  accessibilityLabel?: string;
}

/**
 * The secondary button beside the main one. It handles each press at once, while the main one waits until quick presses
 * have ended.
 */
export const GrayButton = ({
  label,
  disabled,
  icon,
  iconColor = disabled ? Colors.lightDark : Colors.secondary,
  iconStroke,
  iconSize = 12,
  color = disabled ? Colors.lightDark : Colors.secondary,
  background,
  underlayColor = background ?? Colors.headerList,
  style,
  accessibilityLabel,
  ...press
}: GrayButtonProps) => (
  <Press
    {...press}
    disabled={disabled}
    aria-label={accessibilityLabel}
    style={[
      Common.editButton,
      styles.row,
      background !== undefined && { backgroundColor: background, borderColor: 'transparent' },
      disabled && Common.disabledButton,
      style,
    ]}
    pressedStyle={{ backgroundColor: underlayColor, opacity: 0.7 }}
  >
    {icon && <Svg name={icon} size={iconSize} color={iconColor} stroke={iconStroke} />}
    {label ? <CustomText textMessage={label} color={color} fontSize={FontSize.xSmall} /> : null}
  </Press>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE_AROUND.xxSmall },
});

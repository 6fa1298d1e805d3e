/*
 * Lays out a pressable row of a label with an optional icon on either side. Colour and font size
 * have defaults here and are handed to the label explicitly, while the remaining text properties
 * go through to CustomText untouched.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE } from '@/theme/sizes';

/** All other properties are passed to the label. */
interface Props extends Omit<ComponentProps<typeof CustomText>, 'textMessage' | 'children' | 'onPress' | 'style'> {
  /**
   * If omitted, the placeholder 'button label' is shown.
   */
  label?: string;
  onPress?: () => void;
  final?: boolean;
  icon?: IconName;
  /** The icon's size. */
  size?: number;
  /** Shows the icon before the label. */
  hasIcon?: boolean;
  /** Shows the icon after the label. */
  hasLeftIcon?: boolean;
  /**
   * Applies to the pressable row, not to the text.
   */
  style?: StyleProp<ViewStyle>;
}

/** A button that looks like plain text. */
export const TextButton = ({
  label = 'button label',
  onPress,
  final,
  color = Colors.primary,
  fontSize = FontSize.xSmall,
  icon = 'ArrowRight',
  size = 16,
  hasIcon = true,
  hasLeftIcon = false,
  style,
  ...text
}: Props) => {
  // One element serves both positions, so with both flags set the same icon appears twice. It
  // takes the label's colour, so the two can't differ.
  const arrow = <Svg name={icon} size={size} color={color} />;
  return (
    <Press final={final} onPress={onPress} wide style={[styles.row, style]}>
      {hasIcon && arrow}
      <CustomText {...text} textMessage={label} color={color} fontSize={fontSize} style={styles.label} />
      {hasLeftIcon && arrow}
    </Press>
  );
};

/**
 * Shrinking lets a long label wrap beside the icon instead of overflowing the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxxSmall },
  label: { flexShrink: 1 },
});

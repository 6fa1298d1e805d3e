import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press, type PressProps } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';

interface Props extends Pick<PressProps, 'onPress' | 'disabled'> {
  name?: IconName;
  size?: number;
  color?: string;
  stroke?: string;
  /** The box around the icon. */
  style?: StyleProp<ViewStyle>;
  container?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** Closes a sheet or empties a field. */
export const CloseButton = ({
  name = 'Clear',
  size = 16,
  color = Colors.shadow,
  stroke = Colors.shadow,
  style,
  container,
  accessibilityLabel = name === 'Close' ? 'بستن' : 'پاک کردن',
  ...press
}: Props) => (
  <Press {...press} wide testID="close-header-button" aria-label={accessibilityLabel} style={container}>
    <View style={style}>
      <Svg name={name} size={size} fill={color} stroke={stroke} />
    </View>
  </Press>
);

import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { IconName } from '@/theme/icons';
import { useIcon } from '@/theme/icons/useIcon';

interface Props {
  /** An unknown name renders nothing. */
  name: IconName | (string & {}) | undefined;
  /** Both `fill` and `stroke`. */
  color?: ColorValue;
  fill?: ColorValue;
  stroke?: ColorValue;
  /** Both `width` and `height`. Without a size the icon fills the box around it. */
  size?: number | `${number}%`;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** The box around the icon. */
  style?: StyleProp<ViewStyle>;
}

/** One of the app's icons, by its name. */
export const Svg = ({ name, color, fill = color, stroke = color, size, width = size, height = size, style }: Props) => {
  const Icon = useIcon(name);
  return (
    <View aria-hidden style={style}>
      {Icon && <Icon fill={fill} stroke={stroke} width={width} height={height} />}
    </View>
  );
};

import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { IconName } from '@/theme/icons';
import { useIcon } from '@/theme/icons/useIcon';

interface Props {
  /** An unknown name renders nothing. */
  name: IconName | (string & {}) | undefined;
  fill?: ColorValue;
  stroke?: ColorValue;
  /** Without a size the icon fills the box around it. */
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** The box around the icon. */
  style?: StyleProp<ViewStyle>;
}

/** One of the app's icons, by its name. */
export const Svg = ({ name, fill, stroke, width, height, style }: Props) => {
  const Icon = useIcon(name);
  return (
    <View aria-hidden style={style}>
      {Icon && <Icon fill={fill} stroke={stroke} width={width} height={height} />}
    </View>
  );
};

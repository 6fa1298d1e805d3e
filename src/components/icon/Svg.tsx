import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { IconName } from '@/theme/icons';
import { useIcon } from '@/theme/icons/useIcon';

interface Props {
  /** A name that the set doesn't have draws nothing. */
  name: IconName | (string & {}) | undefined;
  fill?: ColorValue;
  stroke?: ColorValue;
  /** Without sizes the icon fills its box. */
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** The box around the icon. */
  style?: StyleProp<ViewStyle>;
}

/** An icon of the set by its name. */
export const Svg = ({ name, fill, stroke, width, height, style }: Props) => {
  const Icon = useIcon(name);
  return (
    <View aria-hidden style={style}>
      {Icon && <Icon fill={fill} stroke={stroke} width={width} height={height} />}
    </View>
  );
};

import { Image, View, type StyleProp, type ViewStyle } from 'react-native';
import { decodeBase64 } from '@/core/util/base64';
import { Icons } from '@/theme/icons';
import { Markup } from './Markup';
import { Svg } from './Svg';
import type { IconValue } from './types';

interface Props {
  value: IconValue;
  size?: number;
  /** The colour of one of the app's icons, and of SVGs without their own colour. */
  color?: string;
  stroke?: string;
  style?: StyleProp<ViewStyle>;
}

const drawing = ({ value, size = 24, color, stroke }: Props) => {
  if (!value) return null;
  if (typeof value === 'string') {
    if (value in Icons) return <Svg name={value} size={size} color={color} stroke={stroke} />;
    return /^\s*<|^https?:|^\//.test(value) ? <Markup source={value} fill={color} width={size} height={size} /> : null;
  }
  if (!value.data) return null;
  if (value.mimeType === 'image/png') {
    return (
      <Image
        source={{ uri: `data:image/png;base64,${value.data}` }}
        style={{ width: size, height: size }}
        resizeMode="cover"
      />
    );
  }
  const markup = decodeBase64(value.data);
  return markup.includes('<svg') ? <Markup source={markup} fill={color} width={size} height={size} /> : null;
};

/** An icon given by its name or as the bank sends it. If it can't be shown, its place stays empty. */
export const ServerIcon = (props: Props) => (
  <View aria-hidden style={[{ minWidth: props.size, minHeight: props.size }, props.style]}>
    {drawing(props)}
  </View>
);

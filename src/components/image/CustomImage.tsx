import { Image, View, type ImageSourcePropType, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  source: ImageSourcePropType | undefined;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  resizeMode?: 'contain' | 'cover';
  imageStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  /** Called when the picture couldn't be loaded and its place stays empty. End whatever waits for `onLoad`. */
  onError?: () => void;
}

/** A picture that fills its box. */
export const CustomImage = ({
  source,
  width = 100,
  height = 100,
  resizeMode = 'contain',
  imageStyle,
  style,
  onLoad,
  onError,
}: Props) => (
  <View style={[style, { width, height }]}>
    {source !== undefined && (
      <Image
        source={source}
        resizeMode={resizeMode}
        onLoad={onLoad}
        onError={onError}
        style={[{ width: '100%', height: '100%' }, imageStyle]}
      />
    )}
  </View>
);

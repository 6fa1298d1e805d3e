import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage } from '@/components';
import { Colors } from '@/theme/colors';
import { findImage } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** The operator's code. */
  source?: string;
  size?: number;
  /** Replaces the default style, which places the logo inside a field, beside the clear button. */
  style?: StyleProp<ViewStyle>;
}

/** A mobile operator's round logo, for the `leftIcon` of a number's field. */
export const OperatorImage = ({ source, size = 28, style = styles.inField }: Props) =>
  source ? (
    <View aria-hidden style={[styles.frame, style]}>
      <CustomImage source={findImage(source)} width={size} height={size} imageStyle={{ borderRadius: size / 2 }} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: Colors.shadow, borderRadius: 999, backgroundColor: '#f5f5f5' },
  inField: { position: 'absolute', end: SPACE_AROUND.large + SPACE_AROUND.xxSmall, pointerEvents: 'none' },
});

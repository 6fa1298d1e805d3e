import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';

interface Props {
  textMessage?: string;
  fontFamily?: string;
  fontSize?: number;
  customFontSizeRatio?: number;
  /** The colours of the text and of the background into which it fades. */
  gradientColors?: readonly [text: string, ground: string];
  style?: StyleProp<ViewStyle>;
}

/** One line of text that fades out at its end if it is too long. */
export const GradientText = ({
  gradientColors: [color, ground] = [Colors.dark, Colors.background],
  style,
  ...text
}: Props) => (
  <View style={[styles.box, style]}>
    <CustomText {...text} color={color} numberOfLines={1} ellipsizeMode="clip" />
    {/* The text ends at the left, so the gradient that hides its end lies there. */}
    <LinearGradient
      colors={[ground, ground, `${ground}00`]}
      locations={[0, 0.3, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.veil}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 0.7, justifyContent: 'center', overflow: 'hidden' },
  veil: { position: 'absolute', top: 0, bottom: 0, end: 0, width: 40, pointerEvents: 'none' },
});

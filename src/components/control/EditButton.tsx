import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  /** False: the dots are only an icon, inside something that is itself a button. */
  isButton?: boolean;
  onPress?: () => void;
  /** The diameter of a dot. */
  size?: number;
  color?: string;
  marginTop?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** Three dots that open a menu. */
export const EditButton = ({
  isButton = false,
  onPress,
  size = 4,
  color = Colors.lightDark,
  marginTop,
  style,
  accessibilityLabel = 'گزینه‌های بیشتر',
}: Props) => {
  const dot = { width: size, height: size, borderRadius: size / 2, backgroundColor: color, marginTop };
  const dots = (
    <>
      <View style={dot} />
      <View style={dot} />
      <View style={dot} />
    </>
  );
  if (!isButton) return <View style={[styles.row, style]}>{dots}</View>;
  return (
    <Press onPress={onPress} wide aria-label={accessibilityLabel} style={[styles.row, style]}>
      {dots}
    </Press>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxxSmall },
});

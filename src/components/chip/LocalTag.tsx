import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { TAG_STATUS_COLORS } from '@/core/constants/tagColors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  label?: string;
  /** A colour's name; one that isn't known is grey. */
  color?: string;
  fontFamily?: string;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

const isColor = (name: string): name is keyof typeof TAG_STATUS_COLORS => Object.hasOwn(TAG_STATUS_COLORS, name);

/** Tells a state in a word. */
export const LocalTag = ({ label = 'قسط گوشی', color = 'GRAY', fontFamily, fontSize = FontSize.xSmall, style }: Props) => {
  const { background, border, text } = TAG_STATUS_COLORS[isColor(color) ? color : 'GRAY'];
  return (
    <CustomText
      textMessage={label}
      color={text}
      fontFamily={fontFamily}
      fontSize={fontSize}
      style={[styles.chip, { backgroundColor: background, borderColor: border }, style]}
    />
  );
};

const styles = StyleSheet.create({
  chip: { borderWidth: 1, borderRadius: ROUND.small, paddingHorizontal: INNER_CARD_SPACE.xSmall, alignSelf: 'flex-start' },
});

/*
 * Draws a short word, with an icon before it if one is given, in a bordered box that is only as
 * wide as its content. The colours come from the calling component, while `ChipLook` holds the
 * part of the appearance that is left to screens.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { readableOn } from '@/core/util/colors';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

/** The appearance that screens can choose for `LocalTag` and `Tag`. */
export interface ChipLook {
  label?: string;
  fontFamily?: string;
  fontSize?: number;
  /**
   * Applied after the chip's own styles, so it can override the background and border colours. The
   * text colour is still worked out from `background`, not from this style.
   */
  style?: StyleProp<ViewStyle>;
}

interface Props extends ChipLook {
  background: string;
  border: string;
  text: string;
  icon?: IconName;
  iconSize?: number;
}

/** A word in a box with a pale background. */
export const Chip = ({
  label = 'قسط گوشی',
  fontFamily,
  fontSize = FontSize.xSmall,
  style,
  background,
  border,
  text,
  icon,
  iconSize,
}: Props) => {
  // The icon and the word share this one colour, so they can't drift apart.
  const color = readableOn(background, text);
  return (
    <View style={[styles.chip, { backgroundColor: background, borderColor: border }, style]}>
      {icon && <Svg name={icon} size={iconSize} color={color} />}
      <CustomText textMessage={label} color={color} fontFamily={fontFamily} fontSize={fontSize} style={styles.label} />
    </View>
  );
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: INNER_CARD_SPACE.xxSmall,
    borderWidth: 1,
    borderRadius: ROUND.small,
    paddingHorizontal: INNER_CARD_SPACE.xSmall,
  },
  label: { flexShrink: 1 },
});

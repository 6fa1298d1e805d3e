/*
 * Draws a sentence in a dashed box with a quotation mark in two opposite corners. Both marks are
 * the same picture, placed absolutely, and the closing one is turned by 180 degrees.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  /** The sentence to read aloud. */
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** The quotation marks are in two corners, and the text leaves space for them. */
const MARKS = { width: 16, height: 14, inset: 6 };

/**
 * Without `text`, or with an empty one, nothing is rendered, so no bare box with marks appears.
 */
export const Speech = ({ text, style }: Props) =>
  text ? (
    <View style={[styles.box, style]}>
      <Image source={Images.quotation} aria-hidden style={[styles.marks, styles.opening]} />
      <Image source={Images.quotation} aria-hidden style={[styles.marks, styles.closing]} />
      <CustomText textMessage={text} fontFamily={VazirFont.bold} fontSize={FontSize.small} textStyle={styles.text} />
    </View>
  ) : null;

/**
 * The side padding is 16 + 2 * 6 = 28: a mark's width with its inset on both sides. The text
 * therefore can't run under a mark, however many lines it has.
 */
const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
    paddingVertical: INNER_CARD_SPACE.small,
    paddingHorizontal: MARKS.width + 2 * MARKS.inset,
    backgroundColor: 'rgba(242, 242, 242, .4)',
  },
  marks: { position: 'absolute', width: MARKS.width, height: MARKS.height },
  opening: { top: MARKS.inset, start: MARKS.inset },
  closing: { bottom: MARKS.inset, end: MARKS.inset, transform: [{ rotate: '180deg' }] },
  text: { lineHeight: 24 },
});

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

export const Speech = ({ text, style }: Props) =>
  text ? (
    <View style={[styles.box, style]}>
      <Image source={Images.quotation} resizeMode="contain" aria-hidden style={styles.marks} />
      <CustomText textMessage={text} fontFamily={VazirFont.bold} fontSize={FontSize.small} textStyle={styles.text} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
    padding: INNER_CARD_SPACE.medium,
    backgroundColor: 'rgba(242, 242, 242, .4)',
    overflow: 'hidden',
  },
  marks: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  text: { lineHeight: 24 },
});

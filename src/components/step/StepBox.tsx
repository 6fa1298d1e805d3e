/*
 * Draws a card with a step's number in a circle across its upper edge, and below it a row with an
 * optional picture and title. It holds no state: the caller decides the number and whether the
 * step is passed.
 */
import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage } from '@/components/image/CustomImage';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  stepNumber?: number;
  /**
   * Undefined and an empty string both leave the title out.
   */
  title?: string;
  /**
   * With a picture, the row is shared 3 to 7 between picture and title. Without one, the title
   * takes the whole width.
   */
  source?: ImageSourcePropType;
  /** The size of the picture. */
  width?: number;
  /**
   * Has no effect without `source`, and neither does `width`.
   */
  height?: number;
  /**
   * Only adds a border; the number stays in the circle.
   */
  isPassed?: boolean;
  /**
   * Applied last, so it overrides the card's own styles, including the border of a passed step.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The circle's diameter. Half of it, 20, is also the card's top margin, which keeps room for the
 * part of the circle that stands above the card.
 */
const CIRCLE = 40;

/** One of several numbered steps that the customer has to complete. */
export const StepBox = ({ stepNumber = 1, title, source, width = 68, height = 20, isPassed = false, style }: Props) => (
  <View style={[Common.cardContainer, styles.card, isPassed && styles.passed, style]}>
    <View style={styles.circle}>
      <CustomText
        textMessage={String(stepNumber)}
        color={Colors.primary}
        fontFamily={IranSans.bold}
        fontSize={FontSize.large}
      />
    </View>
    <View style={styles.row}>
      {source !== undefined && (
        <View style={styles.picture}>
          <CustomImage source={source} width={width} height={height} />
        </View>
      )}
      {title ? (
        <CustomText textMessage={title} fontSize={FontSize.xSmall} style={styles.title} textStyle={styles.words} />
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: CIRCLE / 2, paddingBottom: INNER_CARD_SPACE.medium },
  passed: { borderWidth: 1, borderColor: Colors.primary },
  // Lies across the card's upper edge.
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    marginTop: -(CIRCLE + INNER_CARD_SPACE.medium) / 2,
    borderRadius: CIRCLE / 2,
    borderWidth: 2,
    borderColor: Colors.light,
    backgroundColor: Colors.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  picture: { flex: 3, alignItems: 'center' },
  title: { flex: 7 },
  words: { lineHeight: 20 },
});

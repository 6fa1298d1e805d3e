/*
 * Draws the blank card that other components fill. The coloured face lies at the bottom, then come
 * the gradient, the pattern or picture, and the children on top. The issuer's line is a separate
 * piece, which the caller passes as one of those children.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Markup } from '@/components/icon/Markup';
import { CustomText } from '@/components/text/CustomText';
import { TAVORO_URL } from '@/core/settings';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { CARD_HEIGHT, CARD_WIDTH, INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  backgroundColor: string;
  cardShadow: string;
  /**
   * Runs from the top right corner to the bottom left one. Without it the plain background colour
   * shows.
   */
  gradientColor?: readonly [string, string];
  pattern?: string;
  /** A picture from the bank, shown in place of the default pattern. */
  cardImagePath?: string | null;
  /**
   * Width and height size the face as well as the pattern or picture on it, so change them
   * together to keep the card's proportions.
   */
  width?: number;
  height?: number;
  /**
   * Applied last, so it can override the face's size and colour, but the pattern and picture still
   * follow `width` and `height`.
   */
  style?: StyleProp<ViewStyle>;
  /** Distributed over the height of the card. */
  children?: ReactNode;
}

/** The background of a bank card: its colour, its shine and its pattern. */
export const CardGround = ({
  backgroundColor,
  cardShadow,
  gradientColor,
  pattern,
  cardImagePath,
  width = CARD_WIDTH,
  height = CARD_HEIGHT,
  style,
  children,
}: Props) => (
  <View style={[styles.face, { width, height, backgroundColor, boxShadow: `0 12px 14px -8px ${cardShadow}` }, style]}>
    {gradientColor && (
      <LinearGradient colors={gradientColor} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={styles.layer} />
    )}
    <View aria-hidden style={styles.layer}>
      {cardImagePath ? (
        <Image source={{ uri: TAVORO_URL + cardImagePath }} resizeMode="cover" style={{ width, height }} />
      ) : (
        !!pattern && <Markup source={pattern} width={width} height={height} />
      )}
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);

interface IssuerProps {
  logo?: string;
  label?: string;
  /**
   * Also replaces `Colors.light` wherever the logo's source contains exactly that text; the logo's
   * other colours stay.
   */
  textColor?: string;
  /**
   * The logo's width and height. Above 20 the name is set in the medium font size too, so 20
   * itself still gives the small one.
   */
  size?: number;
}

/** The bank's logo and name on a card. */
export const CardIssuer = ({ logo, label, textColor = Colors.light, size = 20 }: IssuerProps) => (
  <View style={styles.issuer}>
    {!!logo && <Markup source={logo.replaceAll(Colors.light, textColor)} width={size} height={size} />}
    <CustomText textMessage={label} color={textColor} fontSize={size > 20 ? FontSize.medium : FontSize.xSmall} />
  </View>
);

/**
 * The layers repeat the face's rounding and clip to it, because the face itself doesn't clip:
 * without this a picture would show square corners.
 */
const styles = StyleSheet.create({
  face: { borderRadius: ROUND.medium },
  layer: { ...StyleSheet.absoluteFill, borderRadius: ROUND.medium, overflow: 'hidden' },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingTop: INNER_CARD_SPACE.large,
    paddingBottom: INNER_CARD_SPACE.medium,
  },
  issuer: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
});

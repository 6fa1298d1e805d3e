/*
 * Shows a message and children on a card whose upper edge carries a round info badge. The badge is
 * positioned absolutely and takes no room in the layout, so the card's top padding has to keep the
 * content clear of it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  message?: string;
  backgroundColor?: string;
  /** The badge's scale. */
  scale?: number;
  /**
   * Applied after `backgroundColor`, so a background given here changes the card but not the
   * badge.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Half of it, 23, is both the radius and the distance by which the badge rises above the card; the
 * other 23 lie inside.
 */
const BADGE = 46;

/** A card with an explanation, marked by a small badge. */
export const InfoBox = ({ message, backgroundColor = Colors.light, scale = 1, style, children }: Props) => (
  <View style={[Common.cardContainer, styles.card, { backgroundColor }, style]}>
    <View style={styles.edge}>
      <View style={[styles.badge, { backgroundColor, transform: [{ scale }] }]}>
        <Svg name="Info" size={16} color={Colors.lightDark} />
      </View>
    </View>
    {message ? <CustomText {...SmallPrint} textMessage={message} /> : null}
    {children}
  </View>
);

/**
 * The top padding of 33 leaves 10 below the badge's inner half. `edge` spans the card's width just
 * to centre the badge, whose border has the screen's colour and so looks like a gap cut into the
 * card.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 33, paddingBottom: INNER_CARD_SPACE.large },
  edge: { position: 'absolute', top: -BADGE / 2, start: 0, end: 0, alignItems: 'center' },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    borderWidth: 3,
    borderColor: Colors.background,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/*
 * Lays out a card with a bold heading, a description in small print and, below them, whatever the
 * caller passes as `children`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components';
import { Common } from '@/theme/common';
import { SmallPrint, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  title: string;
  description: string;
  /**
   * The controls of this way. Several children are spaced by the card's `gap`, like the texts
   * above.
   */
  children: ReactNode;
}

/** One of the ways to prove one's identity. */
export const WayCard = ({ title, description, children }: Props) => (
  <View style={[Common.cardContainer, styles.card]}>
    <CustomText role="heading" textMessage={title} fontFamily={VazirFont.bold} />
    <CustomText {...SmallPrint} textMessage={description} textStyle={styles.words} />
    {children}
  </View>
);

/**
 * `card` comes after the shared card style in the array, so its values win where both set the same
 * property.
 */
const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium, paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
  words: { lineHeight: 22 },
});

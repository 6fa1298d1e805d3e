/*
 * Stacks an optional title and description above the children on a white card with a shadow, and
 * is also the base of `GeneralInfoBox`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  /**
   * An empty string counts as missing, so no blank line or margin is left.
   */
  title?: string;
  description?: string;
  /**
   * Comes last in the style list and so overrides the card's own padding, radius or colour.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The white card around a form or a result. */
export const FormContainer = ({ title, description, style, children }: Props) => (
  <View style={[Common.shadow, styles.card, style]}>
    {title ? <CustomText textMessage={title} style={styles.title} centred /> : null}
    {description ? <CustomText textMessage={description} thin style={styles.description} /> : null}
    {children}
  </View>
);

/**
 * The margins belong to the texts, so a card with children alone starts right at its padding.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Colors.light, padding: INNER_CARD_SPACE.large, borderRadius: ROUND.medium },
  title: { marginBottom: INNER_CARD_SPACE.medium },
  description: { marginBottom: INNER_CARD_SPACE.small },
});

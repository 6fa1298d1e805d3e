/*
 * Draws a card with a title above a column of evenly spaced form fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FlatListHeader } from '@/components';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes last, so it wins over the card's own.
 */
export const FormCard = ({ title, style, children }: Props) => (
  <View style={[Common.cardContainer, styles.card, style]}>
    <FlatListHeader title={title} marginLeft={0} />
    <View style={styles.fields}>{children}</View>
  </View>
);

/**
 * The side padding sits on the fields and not on the card, so the header isn't indented with them.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: 0, paddingBottom: SPACE_AROUND.medium },
  fields: { gap: SPACE_AROUND.medium, paddingHorizontal: SPACE_AROUND.medium },
});

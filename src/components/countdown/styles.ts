/*
 * Holds the box shared by the countdown's time and its button, and the tint and veil that only the
 * button adds.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

export const countdownBox = StyleSheet.create({
  box: {
    minHeight: 40,
    paddingHorizontal: INNER_CARD_SPACE.medium,
    borderRadius: ROUND.small,
    alignItems: 'center',
    justifyContent: 'center',
  },
  veil: { borderRadius: ROUND.small },
  tinted: { backgroundColor: Colors.headerList },
});

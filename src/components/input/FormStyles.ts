import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

const AMOUNT_HEIGHT = 50;

/** The styles of fields that don't use `CommonInput`: amounts on payment pages, and filled fields. */
export const FormStyles = {
  ...StyleSheet.create({
    rowDirectionWithAlignCenter: { flexDirection: 'row', alignItems: 'center' },
    amountContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: AMOUNT_HEIGHT,
    },
    input: {
      height: AMOUNT_HEIGHT,
      padding: INNER_CARD_SPACE.xxSmall,
      color: Colors.dark,
      fontFamily: IranSans.regular,
      fontSize: FontSize.large,
      zIndex: 2,
    },
    label: { color: Colors.dark, fontFamily: VazirFont.medium, fontSize: FontSize.xSmall },
    fillInput: {
      height: 44,
      paddingHorizontal: INNER_CARD_SPACE.medium,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: ROUND.small,
      backgroundColor: Colors.background,
      color: Colors.dark,
      fontFamily: VazirFont.thin,
      fontSize: FontSize.small,
    },
  }),
  /** The placeholder of an empty amount. It lies beneath the field, so that the field gets the touches. */
  placeholderStyle: (start: number) =>
    ({
      position: 'absolute',
      start,
      zIndex: 1,
      lineHeight: AMOUNT_HEIGHT,
      color: Colors.shadow,
      fontFamily: VazirFont.medium,
      fontSize: FontSize.xSmall,
    }) as const,
};

import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { getMoney, UNKNOWN_AMOUNT } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  /** In rials. An amount that the bank hasn't sent is shown as unknown, never as 0. */
  money: number | string | null | undefined;
  unit?: string;
  /** Adds a line with the amount in words, in tomans. */
  persianWord?: boolean;
  moneyColor?: string;
  moneyFontFamily?: string;
  moneyFontSize?: number;
  moneyStyle?: StyleProp<ViewStyle>;
  unitColor?: string;
  unitFontFamily?: string;
  unitFontSize?: number;
  unitStyle?: StyleProp<ViewStyle>;
  wordFontSize?: number;
  /** The style of the line with the amount and its unit. */
  style?: StyleProp<ViewStyle>;
  /** The style of the box around both lines, which exists only with `persianWord`. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** An amount of money. */
export const MoneyUnit = ({
  money,
  unit = 'ریال',
  persianWord = false,
  moneyColor = Colors.dark,
  moneyFontFamily = IranSans.demiBold,
  moneyFontSize = FontSize.small,
  moneyStyle,
  unitColor = Colors.lightDark,
  unitFontFamily = VazirFont.thin,
  unitFontSize = FontSize.xSmall,
  unitStyle,
  wordFontSize = FontSize.xSmall,
  style,
  containerStyle,
}: Props) => {
  const figure = getMoney(money);
  const amount = figure ? (
    <View style={[styles.line, style]}>
      {/* Left to right, because otherwise a minus sign would be shown after the number. */}
      <CustomText
        textMessage={figure}
        color={moneyColor}
        fontFamily={moneyFontFamily}
        fontSize={moneyFontSize}
        writingDirection="ltr"
        style={moneyStyle}
      />
      <CustomText
        textMessage={unit}
        color={unitColor}
        fontFamily={unitFontFamily}
        fontSize={unitFontSize}
        style={[styles.unit, unitStyle]}
      />
    </View>
  ) : (
    <CustomText textMessage={UNKNOWN_AMOUNT} color={unitColor} />
  );
  if (!persianWord) return amount;
  return (
    <View style={[styles.withWords, containerStyle]}>
      {amount}
      <CustomText textMessage={wordifyRialsInTomans(money)} thin fontSize={wordFontSize} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  unit: { marginStart: INNER_CARD_SPACE.xxxSmall },
  withWords: { flex: 1, alignItems: 'flex-end' },
});

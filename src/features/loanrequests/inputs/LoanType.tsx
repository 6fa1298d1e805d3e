/*
 * Lays out an offer on three lines: title and amount, instalment and term, and the sum of all
 * instalments. Everything comes from the parameter's default value; there is nothing to enter
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, MoneyUnit, Svg } from '@/components';
import type { Id } from '@/core/types/common';
import { numberIn } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { InputProps } from './types';

/**
 * Each part may be missing. The default value is cast to this type without a check, so the code
 * below must cope with absent parts, and numbers may come as any Id.
 */
type Offer = Partial<Record<'totalAmount' | 'installment' | 'duration' | 'wage', Id>> & { title?: string };

const small = { ...SmallPrint, color: Colors.lightDark };

/** The terms of the loan that the bank offers. */
export const LoanType = ({ parameter }: InputProps) => {
  // The last line's sum is worked out here as instalment times duration, not taken from
  // totalAmount: 2,500,000 over 12 months gives 30,000,000. The wage appears in the caption alone
  // and doesn't enter the sum, so the instalment must already contain it.
  const { title, totalAmount, installment, duration, wage } = (parameter.defaultValue ?? {}) as Offer;
  return (
    <View style={styles.offer}>
      <Svg name="Loan" size={24} color={Colors.primary} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <CustomText textMessage={title} color={Colors.primary} fontFamily={VazirFont.bold} style={styles.start} />
          <MoneyUnit money={totalAmount} />
        </View>
        <View style={styles.line}>
          <CustomText textMessage="مبلغ هر قسط " {...small} />
          <MoneyUnit money={installment} moneyFontSize={FontSize.xSmall} style={styles.start} />
          <View style={styles.term}>
            <CustomText textMessage={`${duration ?? ''} ماهه`} {...small} />
            <Svg name="Calender" size={15} color={Colors.lightDark} />
          </View>
        </View>
        <View style={styles.line}>
          <CustomText textMessage={`مبلغ کل با احتساب ${wage ?? ''}٪ سود: `} {...small} />
          <MoneyUnit money={numberIn(installment) * numberIn(duration)} moneyFontSize={FontSize.xSmall} />
        </View>
      </View>
    </View>
  );
};

/**
 * The automatic end margin of "start" takes up the free space of a line, which pushes whatever
 * follows it to the far end.
 */
const styles = StyleSheet.create({
  offer: { flexDirection: 'row', gap: INNER_CARD_SPACE.small },
  lines: { flex: 1, gap: INNER_CARD_SPACE.xxSmall },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: INNER_CARD_SPACE.xxxSmall },
  term: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxxSmall },
  start: { marginEnd: 'auto' },
});

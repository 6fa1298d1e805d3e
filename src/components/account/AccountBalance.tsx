/*
 * Turns a list of balances into one figure that can be pressed, beside a pie of credit and debit.
 * Entries without a valid amount are dropped first, and a count of presses then picks one of the
 * rest. The pie's sums come from the store and not from the props, with zeros until there are any.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreditPie } from '@/components/money/CreditPie';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { TourGuideElements } from '@/components/tour/TourGuideElements';
import { useChange } from '@/core/hooks/useChange';
import { useAppSelector } from '@/core/statestore/store';
import { isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

export interface BalanceEntry {
  title: string;
  /** In rials. An entry without an amount isn't shown. */
  amount?: number | null;
  color: string;
}

interface Props {
  balances: readonly BalanceEntry[];
  onLongPress?: () => void;
}

const tour = TourGuideElements.depositDetails;

/** Shows one balance at a time; a press shows the next. The pie beside it sums up the statement on the same page. */
export const AccountBalance = ({ balances, onLongPress }: Props) => {
  const sums = useAppSelector((state) => state.transaction.sumOfTransactions);
  // `flatMap` drops an entry by returning an empty list for it. It also narrows the type, so
  // `shown.amount` below is a plain number.
  const known = balances.flatMap(({ amount, ...entry }) => (isAmount(amount) ? { amount, ...entry } : []));
  const [presses, setPresses] = useState(0);
  // Back to the first balance when an amount changes. The amounts are joined into one text, such
  // as "500,300", because a new array with equal amounts shouldn't count as a change.
  useChange(known.map(({ amount }) => amount).join(), () => setPresses(0));

  // With two balances, 0, 1, 2 and 3 presses show the first, second, first and second. With none,
  // the remainder is NaN and finds nothing, so the whole row is left out, the pie included.
  const shown = known[presses % known.length];
  if (!shown) return null;
  return (
    <View style={[Common.rowDirection, styles.row]}>
      <TourGuideAuxiliaryStep elementName={tour.balance}>
        <Press onPress={() => setPresses(presses + 1)} onLongPress={onLongPress}>
          <CustomText textMessage={shown.title} thin fontSize={FontSize.xxSmall} />
          <MoneyUnit
            money={shown.amount}
            moneyColor={shown.color}
            moneyFontSize={FontSize.xLarge}
            unitColor={Colors.dark}
          />
        </Press>
      </TourGuideAuxiliaryStep>
      <TourGuideAuxiliaryStep elementName={tour.chart}>
        <CreditPie {...(sums || { credit: 0, debit: 0 })} />
      </TourGuideAuxiliaryStep>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 50, paddingHorizontal: SPACE_AROUND.large },
});

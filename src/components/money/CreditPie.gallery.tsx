/*
 * Sample rings of `CreditPie`: one at 67 percent, a full one, and the empty one that two sums of 0
 * give.
 */
import { View } from 'react-native';
import { Common } from '@/theme/common';
import { CreditPie } from './CreditPie';

const onCard = (credit: number, debit: number) => () => (
  <View style={Common.cardContainer}>
    <CreditPie credit={credit} debit={debit} />
  </View>
);

export const states = {
  'two thirds came in': onCard(96_500_000, 47_492_000),
  'only in': onCard(1, 0),
  nothing: onCard(0, 0),
};

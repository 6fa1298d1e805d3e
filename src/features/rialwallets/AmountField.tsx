import type { ComponentProps } from 'react';
import { CommonInput } from '@/components';
import { MONEY_MASK } from '@/core/constants/inputs';
import type { Limits } from '@/core/types/common';
import { numberWithCommas } from '@/core/util/money';
import { mayBeTyped, rialsIn } from './amounts';

interface Props extends ComponentProps<typeof CommonInput> {
  /** Digits without separators. */
  amount: string;
  setAmount: (amount: string) => void;
  limits?: Limits;
}

export const AmountField = ({ amount, setAmount, limits, ...field }: Props) => (
  <CommonInput
    {...field}
    value={numberWithCommas(amount)}
    onChangeText={(text) => setAmount(rialsIn(text))}
    checkText={(_, proposed) => mayBeTyped(proposed, limits)}
    keyboardType="number-pad"
    maskInput
    maskOptions={MONEY_MASK}
    hasClose
    clear={() => setAmount('')}
  />
);

import type { ComponentProps } from 'react';
import { MONEY_MASK } from '@/core/constants/inputs';
import { numberIn, withoutCommas } from '@/core/util/money';
import { CommonInput } from './CommonInput';

interface Props extends Omit<
  ComponentProps<typeof CommonInput>,
  'value' | 'onChangeText' | 'checkText' | 'maskInput' | 'maskOptions' | 'maxLength' | 'keyboardType' | 'clear'
> {
  /** Digits without separators; empty while there is no amount. */
  amount: string;
  onChange: (digits: string) => void;
  /** In whole rials. Typing or pasting a larger amount has no effect. */
  max?: number | null;
  /** Called when the customer has typed or pasted a larger amount than `max`. */
  onTooMuch?: () => void;
}

/** Fifteen digits: larger amounts can't be represented exactly as a number. */
const MAX_EXACT = 999_999_999_999_999;

/** The field for an amount of money, in rials. */
export const AmountField = ({ amount, onChange, max, onTooMuch, ...field }: Props) => {
  // An amount that is already too high, for instance a dictated one, can still be shortened.
  const checkText = (current: string, proposed: string) => {
    const isWithin = numberIn(proposed) <= Math.max(max ?? MAX_EXACT, numberIn(current));
    if (!isWithin) onTooMuch?.();
    return isWithin;
  };
  return (
    <CommonInput
      icon="Money"
      hasClose
      {...field}
      keyboardType="number-pad"
      maskInput
      maskOptions={MONEY_MASK}
      value={amount}
      onChangeText={(text) => onChange(withoutCommas(text))}
      checkText={checkText}
      clear={() => onChange('')}
    />
  );
};

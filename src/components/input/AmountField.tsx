import { useState, type ComponentProps } from 'react';
import { MONEY_MASK } from '@/core/constants/inputs';
import { getMoney, numberIn, withoutCommas } from '@/core/util/money';
import { CommonInput } from './CommonInput';

interface Props extends Omit<
  ComponentProps<typeof CommonInput>,
  | 'value'
  | 'onChangeText'
  | 'checkText'
  | 'maskInput'
  | 'maskOptions'
  | 'maxLength'
  | 'keyboardType'
  | 'clear'
  | 'refusal'
> {
  /** Digits without separators; empty while there is no amount. */
  amount: string;
  onChange: (digits: string) => void;
  /** In whole rials. A digit that would make the amount larger isn't taken, and the field says why. */
  max?: number | null;
  /** What the field says then, in place of the limit itself. */
  tooMuch?: string;
}

/** Fifteen digits: larger amounts can't be represented exactly as a number. */
const MAX_EXACT = 999_999_999_999_999;

/** The field for an amount of money, in rials. */
export const AmountField = ({ amount, onChange, max, tooMuch, description, ...field }: Props) => {
  const limit = max ?? MAX_EXACT;
  // The amount that a further digit would have made too large.
  const [full, setFull] = useState<string>();
  // An amount that is already too high, for instance a dictated one, can still be shortened.
  const checkText = (current: string, proposed: string) => {
    const isWithin = numberIn(proposed) <= Math.max(limit, numberIn(current));
    setFull(isWithin ? undefined : amount);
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
      // The line below the field is always there, so that nothing moves when something is said in it.
      description={description || ' '}
      refusal={full === amount ? (tooMuch ?? `حداکثر مبلغ ${getMoney(limit)} ریال است.`) : undefined}
    />
  );
};

import { numberIn } from '@/core/util/money';

type Rials = string | number | null | undefined;

/** Whether a cheque of this amount carries a purpose. Without a threshold none does. */
export const isAbove = (amount: Rials, threshold: Rials) =>
  (threshold ?? '') !== '' && numberIn(amount) > numberIn(threshold);

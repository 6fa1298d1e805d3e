import { numberIn } from '@/core/util/money';

type Rials = string | number | null | undefined;

/** Whether a cheque of this amount has to state its purpose. Without a threshold none has to. */
export const isAbove = (amount: Rials, threshold: Rials) =>
  (threshold ?? '') !== '' && numberIn(amount) > numberIn(threshold);

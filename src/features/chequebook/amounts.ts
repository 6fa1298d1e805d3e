type Rials = string | number | null | undefined;

/** Amounts come as numbers, and as texts with or without commas. */
export const rialsOf = (amount: Rials) => Number(String(amount ?? '').replaceAll(',', ''));

/** Whether a cheque of this amount carries a purpose. Without a threshold none does. */
export const isAbove = (amount: Rials, threshold: Rials) =>
  (threshold ?? '') !== '' && rialsOf(amount) > rialsOf(threshold);

import type { SavingsGoal } from '@/core/types/widget';

/** A whole number from 0 to 100; 0 for a goal without a total. */
export const percentSaved = ({ savedPrice, totalPrice }: SavingsGoal) =>
  savedPrice && totalPrice && totalPrice > 0
    ? Math.min(100, Math.max(0, Math.round((savedPrice * 100) / totalPrice)))
    : 0;

import { useState } from 'react';
import type { Deposit } from '@/core/types/deposit';

type Selection = Partial<Deposit> | null | undefined;

/**
 * The deposit that the customer has selected. The screen's choice, `wished`, replaces it when it becomes another
 * account or when `accountNumber` changes. Screens create the record anew at each render, so accounts are compared by
 * their numbers.
 */
export const useSelection = (wished: Selection, accountNumber = '') => {
  const [selected, select] = useState(wished);
  const wish = `${wished?.accountNumber ?? ''} ${accountNumber}`;
  const [followed, setFollowed] = useState(wish);
  if (wish !== followed) {
    setFollowed(wish);
    if (wished?.accountNumber) select(wished);
  }
  return [selected, select] as const;
};

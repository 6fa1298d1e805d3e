import { useState } from 'react';
import type { Deposit } from '@/core/types/deposit';

type Selection = Partial<Deposit> | null | undefined;

/**
 * The deposit that the customer has selected. When the number of `wished` or `accountNumber` changes, `wished` replaces
 * it. Only numbers are compared, because screens create the record anew at each render.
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

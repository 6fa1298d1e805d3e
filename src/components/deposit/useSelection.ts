import { useState } from 'react';
import type { Deposit } from '@/core/types/deposit';

type Selection = Partial<Deposit> | null | undefined;

/**
 * The deposit that the customer has chosen, until the screen chooses another account with `wished`, or again when
 * `accountNumber` changes. Screens build the record anew at each drawing, so its number tells whether it is another one.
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

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { quietly } from '../net/quietly';

/**
 * Calls `reload` whenever the customer comes back from a screen that lay over this one. It must be stable. The page shows
 * a failure by itself: told in a toast after a receipt, it would read as that of the payment.
 */
export function useReturn(reload: () => unknown) {
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) quietly(reload);
      return () => {
        hasLeft.current = true;
      };
    }, [reload]),
  );
}

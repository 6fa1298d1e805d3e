import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { quietly } from '../net/quietly';

/**
 * Calls `reload` whenever the customer comes back from a screen that lay over this one. `reload` must be stable. If it
 * fails, the page shows that, and there is no toast: after a receipt, a toast would seem to say that the payment had
 * failed.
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

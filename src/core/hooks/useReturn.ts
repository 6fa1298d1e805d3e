import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Calls `reload` whenever the customer comes back from a screen that lay over this one. It must be stable. */
export function useReturn(reload: () => unknown) {
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) reload();
      return () => {
        hasLeft.current = true;
      };
    }, [reload]),
  );
}

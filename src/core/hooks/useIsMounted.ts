import { useEffect, useRef } from 'react';

/**
 * Whether the component is still mounted after something that it waited for. It stays true under another screen and on
 * a tab that was left: before opening a screen or a sheet, ask `navigation.isFocused()` instead.
 */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}

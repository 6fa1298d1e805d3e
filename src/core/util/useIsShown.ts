import { useEffect, useRef } from 'react';

/** Whether the component still stands when something that it waited for is there. */
export function useIsShown() {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return isShown;
}

import { useDeferredValue, useEffect, useState } from 'react';

/** False in Home's first render, true in a second one that React interrupts for every answer and every press. */
export const useSecondRender = () => useDeferredValue(true, false);

/**
 * True once all of Home's widgets have asked for their data. A browser has six connections to the bank, and the money
 * must not wait for one.
 */
export const useAfterWidgets = () => {
  const areMounted = useSecondRender();
  const [isAfter, setAfter] = useState(false);
  useEffect(() => {
    if (!areMounted) return undefined;
    const timer = setTimeout(() => setAfter(true));
    return () => clearTimeout(timer);
  }, [areMounted]);
  return isAfter;
};

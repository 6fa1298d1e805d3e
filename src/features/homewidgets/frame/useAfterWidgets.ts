import { useDeferredValue, useEffect, useState } from 'react';

/**
 * False in Home's first render. True in the second, which has a low priority: React interrupts it for every answer and
 * every press.
 */
export const useSecondRender = () => useDeferredValue(true, false);

/**
 * True once all of Home's widgets have requested their data. A browser opens only six connections to the bank, and
 * other requests must not delay the customer's balances.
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

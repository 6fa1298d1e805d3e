import { useEffect, useState } from 'react';

/**
 * True once the widgets that were mounted with the caller have asked for their data. A browser has six connections to
 * the bank, and the money must not wait for one.
 */
export const useAfterWidgets = () => {
  const [isAfter, setAfter] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAfter(true));
    return () => clearTimeout(timer);
  }, []);
  return isAfter;
};

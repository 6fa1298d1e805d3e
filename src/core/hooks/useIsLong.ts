import { useEffect, useState } from 'react';

/** Most waits are shorter, and a loading animation that appears only for a moment is disturbing. */
const PATIENCE_MS = 400;

/** Whether the component has been on the screen for longer than this. */
export const useIsLong = (ms = PATIENCE_MS) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isLong;
};

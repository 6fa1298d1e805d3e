import { useEffect, useState } from 'react';

/** Most waits are shorter, and a loading animation that appears only for a moment is disturbing. */
const PATIENCE_MS = 400;

/** Whether this time has passed since the component was mounted. */
export const useElapsed = (ms = PATIENCE_MS) => {
  const [hasElapsed, setElapsed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setElapsed(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return hasElapsed;
};

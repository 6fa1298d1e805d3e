import { useEffect, useState } from 'react';

/** False until `ms` milliseconds have passed since mounting. */
export function useElapsed(ms: number) {
  const [hasElapsed, setElapsed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setElapsed(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return hasElapsed;
}

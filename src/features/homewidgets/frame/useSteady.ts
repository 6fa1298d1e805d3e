import { useEffect, useState } from 'react';

/** A quick answer replaces the old data without a skeleton in between. */
const LONGEST_MS = 500;

/**
 * For data that are withheld after a change at the bank: they stay in sight for a moment while their successor is on its
 * way, so that Home doesn't flicker at each small change.
 */
export function useSteady<Data>(data: Data | undefined, loading: boolean) {
  const [kept, keep] = useState(data);
  if (data !== undefined && data !== kept) keep(() => data);
  const isWithheld = data === undefined;
  useEffect(() => {
    if (!isWithheld) return undefined;
    const timer = setTimeout(() => keep(undefined), LONGEST_MS);
    return () => clearTimeout(timer);
  }, [isWithheld]);
  return data ?? (loading ? kept : undefined);
}

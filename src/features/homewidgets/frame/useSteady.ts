import { useEffect, useState } from 'react';

/** How long the old data stay. A quick answer then replaces them without a skeleton in between. */
const LONGEST_MS = 500;

/**
 * For data that are withheld after a change at the bank: they stay visible for a moment while the new ones load, so
 * that Home doesn't flicker after each small change.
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

import { useState } from 'react';

/** Returns `value` or, while that is undefined, the last one before it. */
export function useLastKnown<Value>(value: Value | undefined) {
  const [last, keep] = useState(value);
  if (value !== undefined && value !== last) keep(() => value);
  return value ?? last;
}

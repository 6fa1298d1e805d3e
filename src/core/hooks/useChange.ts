import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls the `react` of the latest render whenever `value` has changed; not on mount. */
export function useChange<Value>(value: Value, react: (value: Value) => void) {
  const answer = useEffectEvent(react);
  const seen = useRef(value);
  useEffect(() => {
    if (seen.current === value) return;
    seen.current = value;
    answer(value);
  }, [value]);
}

import { useEffect, useRef } from 'react';

/** Runs the newest `react` whenever `value` has changed while the component stands; not when it is made. */
export function useChange<Value>(value: Value, react: (value: Value) => void) {
  const newest = useRef(react);
  useEffect(() => {
    newest.current = react;
  });
  const seen = useRef(value);
  useEffect(() => {
    if (seen.current === value) return;
    seen.current = value;
    newest.current(value);
  }, [value]);
}

import { useLayoutEffect, useRef } from 'react';

/** A ref to the value of the latest render, for callbacks that are made only once. */
export function useNewest<Value>(value: Value) {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return newest;
}

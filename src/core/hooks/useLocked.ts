import { useCallback, useEffect, useRef } from 'react';

/**
 * One lock from a press until its answer has been dealt with: whatever is pressed or entered meanwhile does nothing.
 * The newest `action` runs. It may answer with a promise; a press that does no more than open something needs none.
 */
export function useLocked<Values extends unknown[]>(action: (...values: Values) => unknown) {
  const running = useRef(false);
  const newest = useRef(action);
  useEffect(() => {
    newest.current = action;
  });

  return useCallback((...values: Values) => {
    if (running.current) return;
    running.current = true;
    const release = () => {
      running.current = false;
    };
    try {
      const answer = newest.current(...values);
      // A failure is the action's own to deal with; here it only ends the lock, and stays reported.
      if (answer instanceof Promise) void answer.finally(release);
      else release();
    } catch (error) {
      release();
      throw error;
    }
  }, []);
}

import { useCallback, useRef, useState } from 'react';
import { reportUnlessTold } from '../net/errors';
import { toasts } from '../toast';
import { useNewest } from './useNewest';

/**
 * Returns a stable callback that runs the `action` of the latest render. If that returns a promise, further calls do
 * nothing until it has settled. For an action that sends a request, `useLockedRequest` does more.
 */
export function useLocked<Values extends unknown[]>(action: (...values: Values) => unknown) {
  const running = useRef(false);
  const newest = useNewest(action);

  return useCallback(
    (...values: Values) => {
      if (running.current) return;
      running.current = true;
      const release = () => {
        running.current = false;
      };
      try {
        const answer = newest.current(...values);
        // A rejection releases the lock and stays unhandled, so that it is reported.
        if (answer instanceof Promise) void answer.finally(release);
        else release();
      } catch (error) {
        release();
        throw error;
      }
    },
    [newest],
  );
}

/**
 * `useLocked` for a request that moves no money: `const [save, isSaving] = useLockedRequest(async () => …)`. The action
 * needs no `catch` and no loading flag. The callback resolves with its result; with undefined if it failed or was locked.
 */
export function useLockedRequest<Values extends unknown[], Result>(action: (...values: Values) => Promise<Result>) {
  const [isRunning, setRunning] = useState(false);
  const isLocked = useRef(false);
  const hasFailed = useRef(false);
  const newest = useNewest(action);

  const run = useCallback(
    async (...values: Values) => {
      if (isLocked.current) return undefined;
      isLocked.current = true;
      setRunning(true);
      if (hasFailed.current) toasts.hideFailure();
      hasFailed.current = false;
      try {
        return await newest.current(...values);
      } catch (error) {
        hasFailed.current = true;
        return reportUnlessTold(error);
      } finally {
        isLocked.current = false;
        setRunning(false);
      }
    },
    [newest],
  );

  return [run, isRunning] as const;
}

import { useEffect, useRef } from 'react';
import { useNewest } from '@/core/hooks/useNewest';

/** How near the end must be for the next page to be loaded, as a multiple of the list's height. */
export const NEAR_END = 0.5;

/**
 * Handles the event that a list's end is near. While a page is loading (the promise that `onEndReached` returned, or a
 * refresh), the event is only remembered. So no page is requested twice, and if a page doesn't fill the screen, the
 * next one is loaded.
 */
export function useEndOfList(rows: readonly unknown[], refreshing: boolean, onEndReached?: () => unknown) {
  const page = useRef({ loading: false, missed: false });

  const reachEnd = () => {
    // An empty list has no next page. The screen itself loads the first one.
    if (!onEndReached || !rows.length) return;
    const state = page.current;
    state.missed = state.loading || refreshing;
    if (state.missed) return;
    const answer = onEndReached();
    if (!(answer instanceof Promise)) return;
    state.loading = true;
    void answer.finally(() => {
      const hasNewRows = newest.current.rows !== rows;
      const missed = state.missed;
      state.loading = false;
      state.missed = false;
      if (missed && hasNewRows) newest.current.reachEnd();
    });
  };

  const newest = useNewest({ rows, reachEnd });

  useEffect(() => {
    if (!refreshing && page.current.missed) newest.current.reachEnd();
  }, [refreshing, newest]);

  return reachEnd;
}

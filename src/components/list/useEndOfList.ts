import { useEffect, useRef } from 'react';

/** How near the end must be for the next page to be loaded, in heights of the list. */
export const NEAR_END = 0.5;

/**
 * When a list tells that its end is near. While a page is on its way (the promise that `onEndReached` gave, or a refresh),
 * further tellings wait: a page is never asked for twice, and a page that doesn't fill the screen is followed by the next.
 */
export function useEndOfList(rows: readonly unknown[], refreshing: boolean, onEndReached?: () => unknown) {
  const page = useRef({ loading: false, missed: false });

  const reachEnd = () => {
    // What is empty has no next page; its first is the screen's own to load.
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

  const newest = useRef({ rows, reachEnd });
  useEffect(() => {
    newest.current = { rows, reachEnd };
  });

  useEffect(() => {
    if (!refreshing && page.current.missed) newest.current.reachEnd();
  }, [refreshing]);

  return reachEnd;
}

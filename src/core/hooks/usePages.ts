import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useCurrent } from './useCurrent';

export interface Page<Row> {
  rows: readonly Row[];
  hasMoreData: boolean;
}

interface Pages<Row> {
  /** The rows of each page, for lists that group every page by itself. */
  pages: readonly (readonly Row[])[];
  /** The rows of all pages. */
  rows: readonly Row[];
  hasMoreData: boolean;
  /** The first page is on its way and there is nothing to show yet. */
  loading: boolean;
  loadingMore: boolean;
  refreshing: boolean;
  /** The last load failed. Without rows, show the error box in place of the empty text. */
  failed: boolean;
  /** For the list's `onEndReached`. Does nothing while any load runs, or after the last page. */
  loadMore: () => Promise<void>;
  /** For the list's `onRefresh`: the first page replaces all. */
  refresh: () => Promise<void>;
  /** Like `refresh`, but without the pull indicator: for use after an action, and for the error box's retry button. */
  reload: () => Promise<void>;
}

type Kind = 'first' | 'more' | 'refresh';

/** After a page without rows the list doesn't ask for more. So the next ones are loaded here, at most this many. */
const MOST_EMPTY_PAGES = 3;
const NO_PAGES: readonly never[] = [];

/**
 * A list that the bank gives page by page. Only the newest load writes; a failed one leaves the rows and the next
 * page's number as they were. Keep `loadPage` in `useCallback`: a new one (another account, another filter) is a new
 * list, which starts empty at `firstPage`.
 */
export function usePages<Row>(loadPage: (page: number) => Promise<Page<Row>>, firstPage = 0): Pages<Row> {
  const wanted = useRef<{ kind: Kind; after: readonly Page<Row>[] }>(undefined);
  /** The pages after which `loadMore` continues. Empty while a load runs, and until its outcome is rendered. */
  const settled = useRef<readonly Page<Row>[]>(NO_PAGES);
  const [asked, setAsked] = useState<{ kind: Kind; loadPage: typeof loadPage }>();

  const load = useCallback(async () => {
    const { kind, after } = wanted.current ?? { kind: 'first', after: NO_PAGES };
    wanted.current = undefined;
    settled.current = NO_PAGES;
    setAsked({ kind, loadPage });
    const pages = [...after];
    for (let skipped = 0; skipped <= MOST_EMPTY_PAGES; skipped++) {
      const page = await loadPage(firstPage + pages.length);
      pages.push(page);
      if (page.rows.length || !page.hasMoreData) break;
    }
    return pages;
  }, [loadPage, firstPage]);
  const { data, isWithheld, loading, failed, reload } = useCurrent(load);

  // After a change of `loadPage` there is one render before the new load starts. `asked` is still that of the old list
  // then.
  const kind = asked?.loadPage === loadPage && !isWithheld ? asked.kind : 'first';
  const running = loading ? kind : undefined;
  const held = data ?? NO_PAGES;

  // A layout effect, because the list below may call `loadMore` from its own effects.
  useLayoutEffect(() => {
    settled.current = running ? NO_PAGES : held;
  }, [running, held, asked]);

  const loadMore = useCallback(async () => {
    if (!settled.current.at(-1)?.hasMoreData) return;
    wanted.current = { kind: 'more', after: settled.current };
    await reload();
  }, [reload]);

  const refresh = useCallback(() => {
    wanted.current = { kind: 'refresh', after: NO_PAGES };
    return reload();
  }, [reload]);

  const pages = useMemo(() => held.map(({ rows }) => rows), [held]);
  const rows = useMemo(() => pages.flat(), [pages]);

  return {
    pages,
    rows,
    hasMoreData: held.at(-1)?.hasMoreData ?? false,
    loading: running === 'first' && !rows.length,
    loadingMore: running === 'more',
    refreshing: running === 'refresh',
    failed: failed && !running,
    loadMore,
    refresh,
    reload,
  };
}

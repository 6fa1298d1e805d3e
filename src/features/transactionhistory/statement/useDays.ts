import { useCallback, useMemo } from 'react';
import { usePages } from '@/core/hooks/usePages';
import { groupData } from '@/core/util/dayGroups';
import { recordsIn } from '@/core/util/records';
import { withoutRepeats, type Dated, type Day } from './days';

/** Undefined where nothing needs to be asked for. */
type Answer<Row> = { transactions?: readonly Row[] | null; hasMoreData?: boolean } | undefined;

/**
 * `usePages` for transactions. Its rows are sections, one for each day; a day that continues on the next page has two.
 * `identityOf` returns a text that identifies a transaction, or undefined if it can't. Both functions must be stable.
 */
export function useDays<Row extends Dated>(
  loadPage: (page: number) => Promise<Answer<Row>>,
  firstPage: number,
  identityOf?: (row: Row) => string | undefined,
) {
  const loadDays = useCallback(
    async (page: number) => {
      const { transactions, hasMoreData = false } = (await loadPage(page)) ?? {};
      return {
        rows: groupData<Dated, 'transactionDate'>(recordsIn(transactions), 'transactionDate') as Day<Row>[],
        hasMoreData,
      };
    },
    [loadPage],
  );
  const { pages, rows, ...paging } = usePages(loadDays, firstPage);
  const days = useMemo(() => (identityOf ? withoutRepeats(pages, identityOf) : rows), [pages, rows, identityOf]);
  return { ...paging, days, pageCount: pages.length };
}

import { useCallback, useState } from 'react';
import { showToast } from '@/core/toast';
import type { InAppTransferRow } from '@/core/types/transaction';
import { TransactionsApi } from '../api';
import type { FilterValues } from '../filter/fields';
import { useDays } from '../statement/useDays';
import { applied, createFilteringMessage, endsBeforeItBegins, FILTER_DATA, loadedRange } from './filters';

const FIRST_PAGE = 0;

const transferOf = ({ receiptReference, transactionDate, type }: InAppTransferRow) =>
  receiptReference ? `${receiptReference} ${transactionDate} ${type?.code}` : undefined;

/** The payments made in the app that match the current filter, loaded page by page. */
export function useHistory(firstFilter: FilterValues) {
  const [filter, setFilter] = useState(firstFilter);
  const enabledFilter = Object.keys(filter).length > 0;

  const loadPage = useCallback(
    async (page: number) =>
      endsBeforeItBegins(filter) ? undefined : (await TransactionsApi.getTavoroTransactions({ page, ...filter })).data,
    [filter],
  );
  const list = useDays(loadPage, FIRST_PAGE, transferOf);

  // When the page opens for one tag, its filters are hidden. Once shown, they stay, even if the result is empty.
  const [hasControls, setHasControls] = useState(false);
  if (!hasControls && list.days.length > 0 && (!enabledFilter || list.pageCount > 1)) setHasControls(true);

  const onFilter = (values: FilterValues) => {
    setHasControls(true);
    const next = applied(filter, values);
    if (endsBeforeItBegins(next)) showToast('خطا در تاریخ', 'تاریخ شروع باید از تاریخ پایان کمتر باشد.');
    setFilter(next);
  };
  const reset = () => (enabledFilter ? setFilter({}) : void list.refresh());

  const range = loadedRange(list.days);
  const inForm = enabledFilter ? filter : range;
  return {
    list,
    hasControls,
    // Stand above the list from the beginning, so that they don't push it down when they come.
    hasKinds: hasControls || (list.loading && !enabledFilter),
    enabledFilter,
    kind: filter.type,
    filterData: FILTER_DATA.map((field) => ({ ...field, value: inForm[field.key] })),
    filteringMessage: createFilteringMessage(filter) || createFilteringMessage(range),
    onFilter,
    reset,
  };
}

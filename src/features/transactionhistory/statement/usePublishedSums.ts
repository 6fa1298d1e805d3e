import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useMemo } from 'react';
import { useAppDispatch } from '@/core/statestore/store';
import { getTransactionDetails, getTransactionSum } from '@/core/statestore/transaction/actions';
import type { StatementRow } from '@/core/types/transaction';
import { jalaliDay, rangeOf, sumsOf, type Day } from './days';

/**
 * Writes the range and the sums of the transactions to the store, for the pie chart. If two pages with transactions are
 * open, only the one in front does so.
 */
export function usePublishedSums(days: readonly Day<StatementRow>[]) {
  const dispatch = useAppDispatch();
  const navigation = useContext(NavigationContext);
  const summary = useMemo(() => {
    const range = rangeOf(days);
    return (
      range && { start: jalaliDay(range.newest) ?? null, end: jalaliDay(range.oldest) ?? null, amount: sumsOf(days) }
    );
  }, [days]);

  useEffect(() => {
    const publish = () => void dispatch(summary ? getTransactionDetails(summary) : getTransactionSum(0));
    if (navigation?.isFocused() ?? true) publish();
    const stopListening = navigation?.addListener('focus', publish);
    return () => {
      stopListening?.();
      // A closing page unmounts after the page below has written its own sums, which must not be cleared.
      dispatch((_, getState) => {
        if (getState().transaction.sumOfTransactions === summary?.amount) dispatch(getTransactionSum(0));
      });
    };
  }, [dispatch, navigation, summary]);
}

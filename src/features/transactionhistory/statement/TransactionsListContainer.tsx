import { useCallback } from 'react';
import { TransactionsApi } from '../api';
import { bookingOf } from './days';
import { TransactionsListTemplate } from './TransactionsListTemplate';
import { useDays } from './useDays';
import { usePublishedSums } from './usePublishedSums';

const FIRST_PAGE = 1;

interface Props {
  accountNumber: string;
  /** Called when the list is pulled down. */
  onRefresh: () => unknown;
}

/** The transactions of one account. The list scrolls by itself, and fills the space that its page leaves. */
export const TransactionsListContainer = ({ accountNumber, onRefresh }: Props) => {
  const loadPage = useCallback(
    async (page: number) => (await TransactionsApi.getTransactionsList({ page, accountNumber })).data,
    [accountNumber],
  );
  const statement = useDays(loadPage, FIRST_PAGE, bookingOf);
  usePublishedSums(statement.days);
  const refresh = () => {
    onRefresh();
    return statement.refresh();
  };
  return <TransactionsListTemplate {...statement} refresh={refresh} />;
};

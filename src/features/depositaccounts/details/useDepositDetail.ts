import { useCallback, useEffect } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { getDepositDetails, setDepositDetail } from '@/core/statestore/deposit/actions';
import { fetchDepositDetail } from '@/core/statestore/deposit/fetchDepositDetail';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';

const isOf = (accountNumber: string, detail: Partial<DepositDetail>): detail is DepositDetail =>
  detail.accountNumber === accountNumber;

/** The store's detail if it is this deposit's: a late answer for a page that was left may have put another there. */
export const useStoredDetail = (accountNumber: string) =>
  useAppSelector(({ deposit: { depositDetail } }) => (isOf(accountNumber, depositDetail) ? depositDetail : undefined));

/** Loads the deposit of a page, and again when the customer returns to it from a screen that may have changed it. */
export function useDepositDetail(accountNumber: string) {
  const dispatch = useAppDispatch();
  const deposit = useStoredDetail(accountNumber);
  const { loading, reload } = useLoad(
    useCallback(() => dispatch(fetchDepositDetail(accountNumber)), [dispatch, accountNumber]),
  );
  useReturn(reload);

  useEffect(() => {
    if (deposit) dispatch(getDepositDetails(deposit));
  }, [dispatch, deposit]);
  useEffect(() => () => void dispatch(setDepositDetail({})), [dispatch]);

  return { deposit, failed: !deposit && !loading, reload };
}

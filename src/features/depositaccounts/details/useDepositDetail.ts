import { useCallback } from 'react';
import { useCurrent, useStillTrue } from '@/core/hooks/useCurrent';
import { changes } from '@/core/net/changes';
import { reportUnlessTold } from '@/core/net/errors';
import { setDepositDetail } from '@/core/statestore/deposit/actions';
import { fetchDepositDetail } from '@/core/statestore/deposit/fetchDepositDetail';
import { refreshFigures } from '@/core/statestore/refreshFigures';
import { useAppDispatch, useAppSelector, type Thunk } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';

const isOf = (accountNumber: string, detail: Partial<DepositDetail>): detail is DepositDetail =>
  detail.accountNumber === accountNumber;

/**
 * A deposit's page and the list of its blocked amounts share one record in the store. The page that is in front loads
 * it again for both.
 */
const read =
  (accountNumber: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { depositDetail } = getState().deposit;
    if (!isOf(accountNumber, depositDetail) || changes.isOutdated(depositDetail))
      await dispatch(fetchDepositDetail(accountNumber));
  };

/**
 * Since the request was sent, the store may have loaded the record again, or replaced it by that of another deposit.
 */
const amendDetail =
  (accountNumber: string, fields: Partial<DepositDetail>): Thunk<void> =>
  (dispatch, getState) => {
    const { depositDetail } = getState().deposit;
    if (isOf(accountNumber, depositDetail)) dispatch(setDepositDetail(changes.amended(depositDetail, fields)));
  };

/**
 * The deposit of an open page. After a change at the bank, `deposit` is outdated until `isCurrent` is true: open sheets
 * may still use it, but the page must not show it.
 */
export function useDepositDetail(accountNumber: string) {
  const dispatch = useAppDispatch();
  const deposit = useAppSelector((state) =>
    isOf(accountNumber, state.deposit.depositDetail) ? state.deposit.depositDetail : undefined,
  );
  const isCurrent = !!useStillTrue(deposit);
  const { loading, reload } = useCurrent(useCallback(() => dispatch(read(accountNumber)), [dispatch, accountNumber]));

  /** For a pull: loads the record even if it is current, since others can pay in too. */
  const refresh = () => {
    dispatch(refreshFigures());
    dispatch(fetchDepositDetail(accountNumber)).catch(reportUnlessTold);
  };

  /** Puts what the bank has just accepted into the record. */
  const amend = (fields: Partial<DepositDetail>) => dispatch(amendDetail(accountNumber, fields));
  return { deposit, isCurrent, failed: !isCurrent && !loading, reload, refresh, amend };
}

export type LoadedDeposit = ReturnType<typeof useDepositDetail> & { deposit: DepositDetail };

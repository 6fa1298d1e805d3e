import { newestOnly } from '../../hooks/newestOnly';
import { changes } from '../../net/changes';
import { depositCalls } from '../../net/depositCalls';
import type { DepositDetail } from '../../types/deposit';
import { isRecord, recordsIn } from '../../util/records';
import { getAppLoading } from '../app/actions';
import type { Thunk } from '../newStore';
import { refreshFigures } from '../refreshFigures';
import { setDepositDetail } from './actions';
import type { DepositState } from './reducer';

const newest = newestOnly();

/** Whether the Deposits tab or Home still shows another balance, since others pay in too. */
const isNews = ({ accountNumber, currentBalance }: DepositDetail, { allDeposits, data }: DepositState) => {
  const list = allDeposits && !Array.isArray(allDeposits) ? [allDeposits.favoriteItems, allDeposits.otherItems] : [];
  return [...list, data?.accountList]
    .flatMap(recordsIn)
    .some((deposit) => deposit.accountNumber === accountNumber && deposit.currentBalance !== currentBalance);
};

/** Loads the deposit whose page is open. */
export const fetchDepositDetail =
  (accountNumber: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getAppLoading(true));
    try {
      await newest(
        () => depositCalls.getDepositDetails(accountNumber),
        ({ data }) => {
          // An answer from before the customer's newest change mustn't replace the record that contains it.
          if (!isRecord(data) || changes.isOutdated(data)) return;
          dispatch(setDepositDetail(data));
          if (isNews(data, getState().deposit)) dispatch(refreshFigures());
        },
      );
    } finally {
      dispatch(getAppLoading(false));
    }
  };

import { newestOnly } from '../../hooks/newestOnly';
import { depositCalls } from '../../net/depositCalls';
import { isRecord } from '../../util/records';
import { getAppLoading } from '../app/actions';
import type { Thunk } from '../newStore';
import { setDepositDetail } from './actions';

const newest = newestOnly();

/** Loads the deposit whose page is open. */
export const fetchDepositDetail =
  (accountNumber: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(getAppLoading(true));
    try {
      await newest(
        () => depositCalls.getDepositDetails(accountNumber),
        ({ data }) => isRecord(data) && dispatch(setDepositDetail(data)),
      );
    } finally {
      dispatch(getAppLoading(false));
    }
  };

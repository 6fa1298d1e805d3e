import { depositCalls } from '../../net/depositCalls';
import { getAppLoading } from '../app/actions';
import type { Thunk } from '../newStore';
import { setDepositDetail } from './actions';

/** Loads the deposit whose page is open. */
export const fetchDepositDetail =
  (accountNumber: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(getAppLoading(true));
    try {
      const { data } = await depositCalls.getDepositDetails(accountNumber);
      dispatch(setDepositDetail(data));
    } finally {
      dispatch(getAppLoading(false));
    }
  };

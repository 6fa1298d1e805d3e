import { newestOnly } from '../../hooks/newestOnly';
import { changes } from '../../net/changes';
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
        ({ data }) => {
          // An answer from before the customer's newest change mustn't replace the record that contains it.
          if (!isRecord(data) || changes.isOutdated(data)) return;
          dispatch(setDepositDetail(data));
        },
      );
    } finally {
      dispatch(getAppLoading(false));
    }
  };

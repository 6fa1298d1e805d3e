import type { TransactionSums, TransactionWidgetData } from '../../types/transaction';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

export interface TransactionState {
  data: TransactionWidgetData | null;
  /** Jalali dates of the last and the first day listed. */
  endDate: string | null;
  startDate: string | null;
  sumOfTransactions: TransactionSums | null;
}

export const transactionReducer = newReducer<TransactionState>(
  { data: null, endDate: null, startDate: null, sumOfTransactions: null },
  {
    [types.GET_TRANSACTION_WIDGETS_DATA]: 'data',
    [types.GET_TRANSACTION_DETAILS]: ({ start, end, amount }) => ({
      startDate: start,
      endDate: end,
      sumOfTransactions: amount,
    }),
    [types.GET_TRANSACTION_AMOUNT_SUM]: 'sumOfTransactions',
    [types.GET_TRANSACTION_START_DATE]: 'startDate',
    [types.GET_TRANSACTION_END_DATE]: 'endDate',
  },
);

import type { Reducer } from 'redux';
import type { TransactionSums, TransactionWidgetData } from '../../types/transaction';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

export interface TransactionState {
  data: TransactionWidgetData | null;
  /** Jalali dates of the last and the first day listed. */
  endDate: string | null;
  startDate: string | null;
  sumOfTransactions: TransactionSums | null;
}

const initialTransactionState: TransactionState = {
  data: null,
  endDate: null,
  startDate: null,
  sumOfTransactions: null,
};

export const transactionReducer: Reducer<TransactionState, RootAction> = (state = initialTransactionState, action) => {
  switch (action.type) {
    case types.GET_TRANSACTION_WIDGETS_DATA:
      return { ...state, data: action.payload };
    case types.GET_TRANSACTION_DETAILS:
      return {
        ...state,
        startDate: action.payload.start,
        endDate: action.payload.end,
        sumOfTransactions: action.payload.amount,
      };
    case types.GET_TRANSACTION_AMOUNT_SUM:
      return { ...state, sumOfTransactions: action.payload };
    case types.GET_TRANSACTION_START_DATE:
      return { ...state, startDate: action.payload };
    case types.GET_TRANSACTION_END_DATE:
      return { ...state, endDate: action.payload };
    case types.CLEAR_CUSTOMER:
      return initialTransactionState;
    default:
      return state;
  }
};

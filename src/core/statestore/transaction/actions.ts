import type { TransactionSums } from '../../types/transaction';
import * as types from '../actionTypes';
import type { TransactionState } from './reducer';

export const getTransactionWidgetsData = (payload: TransactionState['data']) =>
  ({ type: types.GET_TRANSACTION_WIDGETS_DATA, payload }) as const;

/** The days and totals of the statement that is open. */
export const getTransactionDetails = (payload: { start: string | null; end: string | null; amount: TransactionSums }) =>
  ({ type: types.GET_TRANSACTION_DETAILS, payload }) as const;

export const getTransactionSum = (payload: TransactionSums) =>
  ({ type: types.GET_TRANSACTION_AMOUNT_SUM, payload }) as const;

/** The slice takes these too, though nothing here makes them. */
export type TransactionAction =
  | { type: typeof types.GET_TRANSACTION_START_DATE; payload: TransactionState['startDate'] }
  | { type: typeof types.GET_TRANSACTION_END_DATE; payload: TransactionState['endDate'] };

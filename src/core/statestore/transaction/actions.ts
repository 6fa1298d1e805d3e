import type { TransactionSums } from '../../types/transaction';
import * as types from '../actionTypes';
import type { ClearCustomer } from '../clearCustomer';
import type { TransactionState } from './reducer';

export const getTransactionWidgetsData = (payload: TransactionState['data']) =>
  ({ type: types.GET_TRANSACTION_WIDGETS_DATA, payload }) as const;

/** The days and totals of the statement that is open. */
export const getTransactionDetails = (payload: { start: string | null; end: string | null; amount: TransactionSums }) =>
  ({ type: types.GET_TRANSACTION_DETAILS, payload }) as const;

export const getTransactionSum = (payload: TransactionSums) =>
  ({ type: types.GET_TRANSACTION_AMOUNT_SUM, payload }) as const;

export type TransactionAction =
  | ClearCustomer
  | ReturnType<typeof getTransactionWidgetsData>
  | ReturnType<typeof getTransactionDetails>
  | ReturnType<typeof getTransactionSum>
  | { type: typeof types.GET_TRANSACTION_START_DATE | typeof types.GET_TRANSACTION_END_DATE; payload: string | null };

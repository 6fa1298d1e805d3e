import type { ServerConfig } from '../../types/config';
import * as types from '../actionTypes';
import type { DepositState } from './reducer';

export const getAllDeposits = (payload: DepositState['allDeposits']) =>
  ({ type: types.GET_ALL_DEPOSIT, payload }) as const;

/** The deposit that any screen loaded last. */
export const getDepositDetails = (payload: DepositState['details']) =>
  ({ type: types.GET_DEPOSIT_DETAILS, payload }) as const;

/** The deposit whose page is open; an empty record when it closes. */
export const setDepositDetail = (payload: DepositState['depositDetail']) =>
  ({ type: types.SET_DEPOSIT_DETAIL, payload }) as const;

export const getDepositWidgetsData = (payload: DepositState['data']) =>
  ({ type: types.GET_DEPOSIT_WIDGETS_DATA, payload }) as const;

export const getDepositAmountLimitation = (min: number | null, max: number | null) =>
  ({ type: types.GET_DEPOSIT_AMOUNT_LIMITATION, payload: { min, max } }) as const;

export const getDepositGroupEnabled = (payload: boolean) =>
  ({ type: types.GET_DEPOSIT_GROUP_ENABLED, payload }) as const;

export const getDepositOccupationCodes = (payload: ServerConfig['occupationCodes']) =>
  ({ type: types.GET_DEPOSIT_OCCUPATION_CODES, payload }) as const;

export const getDepositAccountNumber = (payload: DepositState['accountNumber']) =>
  ({ type: types.GET_DEPOSIT_ACCOUNT_NUMBER, payload }) as const;

export const getMaximumDepositAmount = (payload: number | null) =>
  ({ type: types.GET_MAXIMUM_DEPOSIT_AMOUNT, payload }) as const;

export const getMinimumDepositAmount = (payload: number | null) =>
  ({ type: types.GET_MINIMUM_DEPOSIT_AMOUNT, payload }) as const;

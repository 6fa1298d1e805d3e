import * as types from '../actionTypes';
import type { TransferState } from './reducer';

export const getTransferFrom = (payload: TransferState['transferFrom']) =>
  ({ type: types.GET_TRANSFER_FROM, payload }) as const;

export const getTransferTo = (payload: TransferState['transferTo']) =>
  ({ type: types.GET_TRANSFER_TO, payload }) as const;

export const getTransferToShaba = (payload: TransferState['transferToShaba']) =>
  ({ type: types.GET_TRANSFER_TO_SHABA, payload }) as const;

export const getTransferType = (payload: TransferState['type']) =>
  ({ type: types.GET_TRANSFER_TYPE, payload }) as const;

export const getTransferAmount = (payload: TransferState['amount']) =>
  ({ type: types.GET_TRANSFER_AMOUNT, payload }) as const;

export const getTransferReason = (payload: TransferState['transferReasons']) =>
  ({ type: types.GET_TRANSFER_REASONS, payload }) as const;

export const getShowFilter = (payload: boolean) => ({ type: types.GET_SHOW_FILTER, payload }) as const;

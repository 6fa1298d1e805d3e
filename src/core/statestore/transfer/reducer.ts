import type { Reducer } from 'redux';
import type { ContactType } from '../../constants/transfers';
import type { Id } from '../../types/common';
import type { Contact, OwnAccount } from '../../types/contact';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

/** Values of the transfer that is being prepared, set by other screens too. */
export interface TransferState {
  amount: number | null;
  showFilter: boolean;
  transferFrom: OwnAccount | null;
  transferReasons: { id: Id; title: string }[];
  transferTo: Contact | OwnAccount | null;
  transferToShaba: Contact | null;
  type: ContactType | 'ALL' | null;
}

const initialTransferState: TransferState = {
  amount: null,
  showFilter: false,
  transferFrom: null,
  transferReasons: [],
  transferTo: null,
  transferToShaba: null,
  type: 'ALL',
};

export const transferReducer: Reducer<TransferState, RootAction> = (state = initialTransferState, action) => {
  switch (action.type) {
    case types.GET_SHOW_FILTER:
      return { ...state, showFilter: action.payload };
    case types.GET_TRANSFER_AMOUNT:
      return { ...state, amount: action.payload };
    case types.GET_TRANSFER_FROM:
      return { ...state, transferFrom: action.payload };
    case types.GET_TRANSFER_REASONS:
      return { ...state, transferReasons: action.payload };
    case types.GET_TRANSFER_TO:
      return { ...state, transferTo: action.payload };
    case types.GET_TRANSFER_TO_SHABA:
      return { ...state, transferToShaba: action.payload };
    case types.GET_TRANSFER_TYPE:
      return { ...state, type: action.payload };
    case types.CLEAR_CUSTOMER:
      return { ...initialTransferState, transferReasons: state.transferReasons };
    default:
      return state;
  }
};

import type { ContactType } from '../../constants/transfers';
import type { Id } from '../../types/common';
import type { Contact, OwnAccount } from '../../types/contact';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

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

export const transferReducer = newReducer(
  initialTransferState,
  {
    [types.GET_SHOW_FILTER]: 'showFilter',
    [types.GET_TRANSFER_AMOUNT]: 'amount',
    [types.GET_TRANSFER_FROM]: 'transferFrom',
    [types.GET_TRANSFER_REASONS]: 'transferReasons',
    [types.GET_TRANSFER_TO]: 'transferTo',
    [types.GET_TRANSFER_TO_SHABA]: 'transferToShaba',
    [types.GET_TRANSFER_TYPE]: 'type',
  },
  ['transferReasons'],
);

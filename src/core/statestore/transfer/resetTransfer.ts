import type { Thunk } from '../newStore';
import { getTransferAmount, getTransferFrom, getTransferTo, getTransferToShaba, getTransferType } from './actions';

/** Clears the transfer that was being prepared. */
export const resetTransfer = (): Thunk => (dispatch) => {
  dispatch(getTransferAmount(null));
  dispatch(getTransferToShaba(null));
  dispatch(getTransferTo(null));
  dispatch(getTransferFrom(null));
  dispatch(getTransferType(null));
};

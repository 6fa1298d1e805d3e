import { setCommandVoiceData } from './app/actions';
import type { Thunk } from './newStore';
import {
  getTransferAmount,
  getTransferFrom,
  getTransferTo,
  getTransferToShaba,
  getTransferType,
} from './transfer/actions';

/** Back at home, the next transfer begins with nothing. */
export const resetValuesOnHomePage = (): Thunk => (dispatch) => {
  dispatch(getTransferAmount(null));
  dispatch(getTransferToShaba(null));
  dispatch(getTransferTo(null));
  dispatch(getTransferFrom(null));
  dispatch(getTransferType(null));
  dispatch(setCommandVoiceData({}));
};

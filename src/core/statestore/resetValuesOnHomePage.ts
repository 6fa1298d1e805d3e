import { setCommandVoiceData } from './app/actions';
import type { Thunk } from './newStore';
import { resetTransfer } from './transfer/resetTransfer';

/** When the customer returns to Home, the next transfer starts empty. */
export const resetValuesOnHomePage = (): Thunk => (dispatch) => {
  dispatch(resetTransfer());
  dispatch(setCommandVoiceData({}));
};

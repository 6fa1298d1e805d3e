import { setCommandVoiceData } from './app/actions';
import type { Thunk } from './newStore';
import { resetTransfer } from './transfer/resetTransfer';

/** Back at home, the next transfer begins with nothing. */
export const resetValuesOnHomePage = (): Thunk => (dispatch) => {
  dispatch(resetTransfer());
  dispatch(setCommandVoiceData({}));
};

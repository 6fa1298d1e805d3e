import { refreshWidgets, updateDepositsAndCards } from './app/actions';
import type { Thunk } from './newStore';

/** Loads the figures of all open pages: if only the one that was pulled had new ones, a deposit would have two balances. */
export const refreshFigures = (): Thunk => (dispatch) => {
  dispatch(refreshWidgets());
  dispatch(updateDepositsAndCards());
};

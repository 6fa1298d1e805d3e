import { refreshWidgets, updateDepositsAndCards } from './app/actions';
import { news } from '../net/news';
import type { Thunk } from './newStore';

/**
 * Loads the figures of all open pages anew, those behind another page when the customer comes back to them. If only the
 * page that was pulled had new ones, a deposit would have two balances.
 */
export const refreshFigures = (): Thunk => (dispatch) => {
  news.note();
  dispatch(refreshWidgets());
  dispatch(updateDepositsAndCards());
};

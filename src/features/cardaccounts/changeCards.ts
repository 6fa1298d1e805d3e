import { getCardFlag } from '@/core/statestore/app/actions';
import { getAllCards } from '@/core/statestore/card/actions';
import type { Thunk } from '@/core/statestore/store';

/**
 * Awaits a request that adds, edits or deletes a card, then has the lists loaded anew. After a failure too: the bank
 * may have made the change though its answer was lost.
 */
export const changeCards =
  (request: Promise<unknown>): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await request;
      dispatch(getAllCards([]));
    } finally {
      dispatch(getCardFlag());
    }
  };

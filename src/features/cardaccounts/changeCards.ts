import { getCardFlag } from '@/core/statestore/app/actions';
import { getAllCards } from '@/core/statestore/card/actions';
import type { Thunk } from '@/core/statestore/store';

/** Awaits a request that adds, edits or deletes a card, then has the lists loaded again. */
export const changeCards =
  (request: Promise<unknown>): Thunk<Promise<void>> =>
  async (dispatch) => {
    await request;
    dispatch(getAllCards([]));
    dispatch(getCardFlag());
  };

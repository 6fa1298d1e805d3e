import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { fetchAllCards, fetchCardWidget } from '@/core/statestore/card/fetchCards';
import { fetchAllDeposits, fetchDepositWidget } from '@/core/statestore/deposit/fetchDeposits';
import { useAppDispatch, useAppSelector, type Thunk } from '@/core/statestore/store';
import { useChange } from '@/core/hooks/useChange';

/** Loads the cards or the deposits again when a screen reports that they have changed, whichever screen is open. */
export const TriggerEvent = () => {
  const dispatch = useAppDispatch();
  const load = (thunks: Thunk<Promise<void>>[]) => {
    // If one fails, the other still loads.
    for (const thunk of thunks) quietly(() => dispatch(thunk)).catch(reportUnlessTold);
  };
  const cardFlag = useAppSelector((state) => state.app.cardFlag);
  const depositFlag = useAppSelector((state) => state.app.depositFlag);
  useChange(cardFlag, () => load([fetchCardWidget(), fetchAllCards()]));
  useChange(depositFlag, () => load([fetchDepositWidget(), fetchAllDeposits()]));
  return null;
};

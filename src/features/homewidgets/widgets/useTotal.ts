import { useCallback } from 'react';
import { useChange } from '@/core/hooks/useChange';
import { useCurrent, useStillTrue } from '@/core/hooks/useCurrent';
import { changes } from '@/core/net/changes';
import { quietly } from '@/core/net/quietly';
import { fetchAllCards } from '@/core/statestore/card/fetchCards';
import { fetchAllDeposits } from '@/core/statestore/deposit/fetchDeposits';
import { useAppDispatch, useAppSelector, type RootState, type Thunk } from '@/core/statestore/store';
import type { ListPair, NotLoaded } from '@/core/types/common';
import { countAccounts } from '@/core/util/countAccounts';
import { useSteady } from '../frame/useSteady';

type Kind = 'card' | 'deposit';

const FETCH = { card: fetchAllCards, deposit: fetchAllDeposits };

const listOf = (kind: Kind, { card, deposit }: RootState): ListPair<object> | NotLoaded =>
  kind === 'card' ? card.allCards : deposit.allDeposits;

/** Loads the list if neither it nor the widget's details are newer than the last change. */
const countAnew =
  (kind: Kind): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const sources = [listOf(kind, getState()), getState().widgets.details[kind]];
    // There is no toast if this fails: Home does without the number.
    if (sources.every((source) => !source || changes.isOutdated(source))) await quietly(() => dispatch(FETCH[kind]()));
  };

/**
 * How many cards or deposits the customer has, or undefined while that isn't known. The bank tells it with the list of
 * widgets, at the sign-in. After a change they are counted in their own list, which their tab may have loaded already.
 */
export function useTotal(kind: Kind) {
  const dispatch = useAppDispatch();
  const list = useStillTrue(useAppSelector((state) => listOf(kind, state)));
  const details = useStillTrue(useAppSelector((state) => state.widgets.details[kind]));
  // Not `useOverview`, which loads behind other pages too: there the accounts' tab may be loading the same list.
  const { loading, reload } = useCurrent(useCallback(() => dispatch(countAnew(kind)), [dispatch, kind]));
  useChange(
    useAppSelector((state) => state.app.widgetsFlag),
    () => void reload(),
  );
  return useSteady((list && countAccounts(list)) ?? details?.total, loading);
}

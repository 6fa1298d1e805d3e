import type { PropsWithChildren } from 'react';
import { useChange } from '@/core/hooks/useChange';
import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { fetchAllCards } from '@/core/statestore/card/fetchCards';
import { fetchAllDeposits } from '@/core/statestore/deposit/fetchDeposits';
import { useAppDispatch, useAppSelector, type Thunk } from '@/core/statestore/store';

/** Wraps all screens. When one of them signals that the cards or the deposits have changed, it loads their list. */
export const TriggerEvent = ({ children }: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const load = (list: Thunk<Promise<void>>) => void quietly(() => dispatch(list)).catch(reportUnlessTold);
  useChange(
    useAppSelector((state) => state.app.cardFlag),
    () => load(fetchAllCards()),
  );
  useChange(
    useAppSelector((state) => state.app.depositFlag),
    () => load(fetchAllDeposits()),
  );
  return children;
};

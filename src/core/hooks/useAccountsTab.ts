import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { PermissionKey } from '../constants/permissions';
import { refreshFigures } from '../statestore/refreshFigures';
import { useAppDispatch, useAppSelector, type Thunk } from '../statestore/store';
import type { ListPair, NotLoaded } from '../types/common';
import { mayBeDone } from '../util/permissions';
import { recordsIn } from '../util/records';
import { useStillTrue } from './useCurrent';
import { useLocked } from './useLocked';
import { useOverview } from './useOverview';
import { usePull } from './usePull';

interface Options<List extends ListPair<object>> {
  kind: 'card' | 'deposit';
  /** The list as the store holds it. */
  stored: List | NotLoaded;
  /** Loads the list into the store. */
  fetchList: () => Thunk<Promise<void>>;
  permission?: PermissionKey;
  /** Whether an account is counted in the tab's subtitle, which tells how many are active. */
  isActive: (account: List['otherItems'][number]) => boolean;
  /** The `navigation` prop of the tab's screen. */
  navigation: { setParams: (params: { active: string }) => void };
}

const NOUNS = { card: 'کارت', deposit: 'سپرده' };

/**
 * Loads the list of the Deposits or the Cards tab as `useOverview` does. `failed` is true only while there is no list to
 * show.
 */
export function useAccountsTab<List extends ListPair<object>>(options: Options<List>) {
  const { kind, stored, fetchList, permission, isActive, navigation } = options;
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector((state) => !permission || mayBeDone(permission, state.user.permissions));

  const { loading, failed, reload } = useOverview(
    useCallback(async () => {
      if (isAllowed) await dispatch(fetchList());
    }, [dispatch, fetchList, isAllowed]),
    { flag: 'transactionsFLag' },
  );
  const pull = usePull(loading, () => dispatch(refreshFigures()));

  const current = useStillTrue(stored);
  const list: List | undefined =
    current && !Array.isArray(current)
      ? { ...current, favoriteItems: recordsIn(current.favoriteItems), otherItems: recordsIn(current.otherItems) }
      : undefined;
  const count = list ? [...list.favoriteItems, ...list.otherItems].filter(isActive).length : 0;

  const showCount = useLocked((total: number) =>
    navigation.setParams({ active: total ? `مجموع ${total} ${NOUNS[kind]} فعال` : '' }),
  );
  useEffect(() => showCount(count), [showCount, count, stored]);
  useFocusEffect(useLocked(() => showCount(count)));

  return {
    list,
    isAllowed,
    // After a sign-out the store has no list either, but nothing has failed.
    failed: isAllowed && !list && !loading && (failed || !Array.isArray(stored)),
    reload,
    pull,
  };
}

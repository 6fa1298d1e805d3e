import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { PermissionKey } from '../constants/permissions';
import { useAppDispatch, useAppSelector, type Thunk } from '../statestore/store';
import type { ListPair, NotLoaded } from '../types/common';
import { mayBeDone } from '../util/permissions';
import { recordsIn } from '../util/records';
import { useChange } from './useChange';
import { useCurrent, useStillTrue } from './useCurrent';
import { useLocked, useLockedRequest } from './useLocked';

interface Options<List extends ListPair<object>> {
  kind: 'card' | 'deposit';
  /** The list as the store holds it. */
  stored: List | NotLoaded;
  /** Loads it into the store. */
  fetchList: () => Thunk<Promise<void>>;
  permission?: PermissionKey;
  /** Whether an account counts in the tab's subtitle, which calls them active. */
  isActive: (account: List['otherItems'][number]) => boolean;
  /** Of the tab. */
  navigation: { setParams: (params: { active: string }) => void };
}

const NOUNS = { card: 'کارت', deposit: 'سپرده' };

/**
 * Keeps the list of the Deposits or the Cards tab loaded: on mount, after money has moved, at `refresh`, and when the
 * tab gains focus without one. `list` is undefined until then; `failed` only while there is none to show.
 */
export function useAccountsTab<List extends ListPair<object>>(options: Options<List>) {
  const { kind, stored, fetchList, permission, isActive, navigation } = options;
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector((state) => !permission || mayBeDone(permission, state.user.permissions));

  const { loading, failed, reload } = useCurrent(
    useCallback(async () => {
      if (isAllowed) await dispatch(fetchList());
    }, [dispatch, fetchList, isAllowed]),
    { evenBehind: true },
  );
  const [refresh, refreshing] = useLockedRequest(reload);

  const current = useStillTrue(stored);
  const list: List | undefined =
    current && !Array.isArray(current)
      ? { ...current, favoriteItems: recordsIn(current.favoriteItems), otherItems: recordsIn(current.otherItems) }
      : undefined;
  // A screen that has changed an account empties the stored list, which is no failure.
  const isEmptied = Array.isArray(stored);
  useChange(isEmptied, () => isEmptied && void reload());
  const count = list && [...list.favoriteItems, ...list.otherItems].filter(isActive).length;

  const showCount = useLocked((total?: number) => {
    if (total !== undefined) navigation.setParams({ active: total ? `مجموع ${total} ${NOUNS[kind]} فعال` : '' });
  });
  useEffect(() => showCount(count), [showCount, count, stored]);
  useFocusEffect(
    useLocked(() => {
      showCount(count);
      if (!list && !loading) void reload();
    }),
  );

  return {
    list,
    isAllowed,
    failed: isAllowed && !list && !loading && (failed || !isEmptied),
    reload,
    refresh,
    refreshing,
  };
}

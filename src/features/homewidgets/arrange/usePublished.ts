import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getSortedData } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { SortRow } from '@/core/types/widget';

/**
 * Writes the chosen rows to the store, from which they are saved. Again on focus, since a page opened above may have
 * written its own.
 */
export function usePublished(chosen: SortRow[]) {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(getSortedData(chosen)), [dispatch, chosen]));
  useEffect(() => () => void dispatch(getSortedData([])), [dispatch]);
}

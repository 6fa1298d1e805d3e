import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getSortedData } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { SortRow } from '@/core/types/widget';

/**
 * Writes the chosen rows to the store, from which they are saved. They are written again whenever the page gets the
 * focus, since a page that was opened above it may have written its own rows.
 */
export function usePublished(chosen: SortRow[]) {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(getSortedData(chosen)), [dispatch, chosen]));
  useEffect(() => () => void dispatch(getSortedData([])), [dispatch]);
}

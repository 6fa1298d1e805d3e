import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getSortedData } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { SortRow } from '@/core/types/widget';

/** Keeps a list's choice in the store, where saving reads it. Again on focus: a page above may have put its own there. */
export function usePublished(chosen: SortRow[]) {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(getSortedData(chosen)), [dispatch, chosen]));
  useEffect(() => () => void dispatch(getSortedData([])), [dispatch]);
}

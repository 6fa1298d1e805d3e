import { useLayoutEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomInset, getHeaderHeight, getHeightTabBar, getTopInset } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { barHeight } from '@/theme/sizes';

/** Tells every page how much of the screen the phone's own bars take. */
export const Measures = () => {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  useLayoutEffect(() => {
    dispatch(getTopInset(top));
    dispatch(getHeaderHeight(barHeight(top)));
    dispatch(getBottomInset(bottom));
    dispatch(getHeightTabBar(barHeight(bottom)));
  }, [dispatch, top, bottom]);
  return null;
};

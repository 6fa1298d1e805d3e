import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { quietly } from '../net/quietly';
import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import type { useCurrent } from './useCurrent';

/** Which of the two `refreshFigures` flips. */
export type RefreshFlag = 'widgetsFlag' | 'transactionsFLag';
type Loaded = Pick<ReturnType<typeof useCurrent>, 'isWithheld' | 'reload'>;

/**
 * Loads again at `refreshFigures`: the page in front at once, a page behind it when the customer comes back. What a change
 * at the bank has outdated loads at once even there.
 */
export function useRefreshed(flag: RefreshFlag, { isWithheld, reload }: Loaded) {
  const screen = use(NavigationContext);
  const isDue = useRef(false);
  useChange(
    useAppSelector((state) => state.app[flag]),
    () => {
      isDue.current = screen?.isFocused() === false && !isWithheld;
      if (!isDue.current) void reload();
    },
  );
  useEffect(
    () =>
      screen?.addListener('focus', () => {
        if (isDue.current) void quietly(() => reload(false));
        isDue.current = false;
      }),
    [screen, reload],
  );
}

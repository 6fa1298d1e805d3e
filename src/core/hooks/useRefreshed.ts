import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { quietly } from '../net/quietly';
import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import type { useCurrent } from './useCurrent';

/** Which of the two `refreshFigures` flips. */
export type Signal = 'widgetsFlag' | 'transactionsFLag';
type Loaded = Pick<ReturnType<typeof useCurrent>, 'isWithheld' | 'reload'>;

/**
 * Loads again at `refreshFigures`: the page in front at once, a page behind it when the customer comes back. Only what a
 * change at the bank has outdated doesn't wait for that.
 */
export function useRefreshed(signal: Signal, { isWithheld, reload }: Loaded) {
  const screen = use(NavigationContext);
  const isDue = useRef(false);
  useChange(
    useAppSelector((state) => state.app[signal]),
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

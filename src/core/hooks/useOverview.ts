import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef } from 'react';
import { news } from '../net/news';
import { quietly } from '../net/quietly';
import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import { useCurrent } from './useCurrent';

interface Options {
  /** The signal of `refreshFigures` that loads it again. */
  flag?: 'widgetsFlag' | 'transactionsFLag';
  /** Whether it loads behind another page after a change at the bank. */
  evenBehind?: boolean;
}

const NEVER = -1;

/**
 * For Home's widgets, the accounts' tabs and the sources of a transfer: like `useCurrent`, but it loads also at
 * `refreshFigures` and after news of another balance, a page behind another one when the customer comes back to it. What
 * has failed is tried again then, too. `catchUp` does the same for a sheet that opens: it loads only if there has been no
 * answer since the newest news.
 */
export function useOverview<Data>(
  load: () => Promise<Data>,
  { flag = 'widgetsFlag', evenBehind = true }: Options = {},
) {
  const screen = use(NavigationContext);
  /** When the newest answer was asked for, or the one that is on its way. */
  const asked = useRef(NEVER);
  const loaded = useCurrent(
    useCallback(async () => {
      asked.current = news.now();
      try {
        return await load();
      } catch (error) {
        asked.current = NEVER;
        throw error;
      }
    }, [load]),
    { evenBehind },
  );
  const { isWithheld, reload } = loaded;
  const isInFront = useCallback(() => screen?.isFocused() !== false, [screen]);

  useChange(
    useAppSelector((state) => state.app[flag]),
    () => {
      if (isWithheld || isInFront()) void reload();
    },
  );

  const catchUp = useCallback(() => {
    if (isInFront() && news.isSince(asked.current)) void quietly(() => reload(false));
  }, [isInFront, reload]);
  useEffect(() => {
    const stops = [screen?.addListener('focus', catchUp), news.subscribe(catchUp)];
    return () => stops.forEach((stop) => stop?.());
  }, [screen, catchUp]);

  return { ...loaded, catchUp };
}

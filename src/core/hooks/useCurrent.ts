import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { changes } from '../net/changes';
import { quietly } from '../net/quietly';
import { useLoad } from './useLoad';

const useCount = () => useSyncExternalStore(changes.subscribe, changes.count);

interface Options {
  /** Asks again though another page lies over this one: for Home and its tabs. */
  evenBehind?: boolean;
}

/** The page in front comes first, and several changes in a row lead to one load. */
const BEHIND_MS = 1000;

/**
 * `useLoad` for what a payment or another change at the bank can outdate. An answer from before the newest change is
 * withheld as if it had never come, so the page shows that it is loading, and that this has failed. It is asked for
 * again as soon as the page is in front. `load` may only read.
 */
export function useCurrent<Data>(load: () => Promise<Data>, { evenBehind = false }: Options = {}) {
  const screen = use(NavigationContext);
  const count = useCount();
  const [asked, setAsked] = useState(count);
  const {
    data: answer,
    loading,
    failed,
    reload,
  } = useLoad(
    useCallback(async () => {
      const from = changes.count();
      setAsked(from);
      // Behind another page it tells nobody of a failure: the page shows it once it is in front.
      return { from, data: await (screen?.isFocused() === false ? quietly(load) : load()) };
    }, [load, screen]),
  );

  const isAsked = asked === count;
  useEffect(() => {
    if (isAsked) return;
    const isInFront = () => screen?.isFocused() !== false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // A moment later: the receipt has opened over the form by then, and a load that the page itself has begun counts.
    const askSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => (evenBehind || isInFront()) && void quietly(reload), isInFront() ? 0 : BEHIND_MS);
    };
    askSoon();
    const stopListening = screen?.addListener('focus', askSoon);
    return () => {
      clearTimeout(timer);
      stopListening?.();
    };
  }, [isAsked, count, evenBehind, screen, reload]);

  const isWithheld = answer !== undefined && answer.from !== count;
  return {
    data: isWithheld ? undefined : answer?.data,
    isWithheld,
    loading: loading || !isAsked,
    failed: failed && isAsked,
    reload,
  };
}

/** A record that the store keeps, or undefined if it was read before the newest change. */
export function useStillTrue<Value extends object>(record: Value | null | undefined) {
  const count = useCount();
  return record && !changes.isOutdated(record, count) ? record : undefined;
}

import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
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

/** So long the customer reads what has become of a payment, and the page that it has opened adds no "try again". */
const VERDICT_MS = 5000;
let changedAt = -VERDICT_MS;
changes.subscribe(() => {
  changedAt = Date.now();
});

/**
 * `useLoad` for what a payment or another change at the bank can outdate. An answer from before the newest change is
 * withheld as if it had never come, so the page shows that it is loading, and that this has failed. It is asked for
 * again as soon as the page is in front, and after a failure whenever the customer comes back. `load` may only read.
 */
export function useCurrent<Data>(load: () => Promise<Data>, { evenBehind = false }: Options = {}) {
  const screen = use(NavigationContext);
  const count = useCount();
  const [asked, setAsked] = useState(count);
  /** The same before it has been rendered: a page that itself loads anew on return would otherwise ask twice. */
  const newest = useRef<number | undefined>(count);
  const {
    data: answer,
    loading,
    failed,
    reload,
  } = useLoad(
    useCallback(async () => {
      const from = changes.count();
      newest.current = from;
      setAsked(from);
      // The page shows a failure by itself, so behind another one and beside a verdict nobody is told.
      const isQuiet = screen?.isFocused() === false || Date.now() - changedAt < VERDICT_MS;
      return { from, data: await (isQuiet ? quietly(load) : load()) };
    }, [load, screen]),
  );

  const isAsked = asked === count;
  const isWithheld = answer !== undefined && answer.from !== count;
  // The line that has lost an answer often fails the next request too. By the customer's return it may be better.
  const hasFailed = isWithheld && failed && !loading;
  useEffect(() => {
    if (isAsked && !hasFailed) return;
    if (hasFailed) newest.current = undefined;
    const isInFront = () => screen?.isFocused() !== false;
    const ask = () => {
      if (newest.current !== changes.count() && (evenBehind || isInFront())) void quietly(reload);
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    // A moment later: the receipt has opened over the form by then, and a load that the page itself has begun counts.
    const askSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(ask, isInFront() ? 0 : BEHIND_MS);
    };
    if (!isAsked) askSoon();
    const stopListening = screen?.addListener('focus', askSoon);
    return () => {
      clearTimeout(timer);
      stopListening?.();
    };
  }, [isAsked, hasFailed, count, evenBehind, screen, reload]);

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

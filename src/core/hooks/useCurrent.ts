import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { changes } from '../net/changes';
import { quietly } from '../net/quietly';
import { session } from '../session';
import { useLoad } from './useLoad';

const useCount = () => useSyncExternalStore(changes.subscribe, changes.count);

interface Options {
  /** Loads again even while another page covers this one. For Home's widgets and the accounts' tabs. */
  evenBehind?: boolean;
}

/** How long covered pages wait: the page in front loads first, and several changes in a row lead to one load. */
const BEHIND_MS = 1000;

/**
 * For this long after a change, the customer is reading how it went. A toast that says "try again" would seem to be
 * about that.
 */
const VERDICT_MS = 5000;
let changedAt = -VERDICT_MS;
changes.subscribe(() => {
  changedAt = Date.now();
});

/**
 * `useLoad` for what a payment or another change at the bank can outdate. An answer from before the newest change is
 * withheld as if it had never come, so the page shows that it is loading, or that loading has failed. It loads again as
 * soon as the page is in front, and after a failure whenever the customer comes back. `load` must not change anything.
 */
export function useCurrent<Data>(load: () => Promise<Data>, { evenBehind = false }: Options = {}) {
  const screen = use(NavigationContext);
  const count = useCount();
  const [asked, setAsked] = useState(count);
  /** Like `asked`, but set before the next render: a page that itself reloads on return would otherwise load twice. */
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
      // The page shows a failure itself, so there is no toast while it is covered, or while an outcome is being read.
      const isQuiet = screen?.isFocused() === false || Date.now() - changedAt < VERDICT_MS;
      return { from, data: await (isQuiet ? quietly(load) : load()) };
    }, [load, screen]),
  );

  const isAsked = asked === count;
  const isWithheld = answer !== undefined && answer.from !== count;
  // A connection that has lost one answer often loses the next one too. So the page tries again when the customer
  // returns to it, from another page or from the lock.
  const hasFailed = isWithheld && isAsked && !loading;
  useEffect(() => {
    if (isAsked && !hasFailed) return;
    if (hasFailed) newest.current = undefined;
    const isInFront = () => screen?.isFocused() !== false;
    const ask = () => {
      if (newest.current !== changes.count() && (evenBehind || isInFront())) void quietly(reload);
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Waits until the current code has run. By then the receipt covers the form, which needn't load now, and a page
    // that reloads by itself has already begun, so it doesn't load twice.
    const askSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(ask, isInFront() ? 0 : BEHIND_MS);
    };
    if (!isAsked) askSoon();
    const stops = [screen?.addListener('focus', askSoon), session.onOpened(askSoon)];
    return () => {
      clearTimeout(timer);
      stops.forEach((stop) => stop?.());
    };
  }, [isAsked, hasFailed, count, evenBehind, screen, reload]);

  return {
    data: isWithheld ? undefined : answer?.data,
    isWithheld,
    loading: loading || !isAsked,
    failed: hasFailed || (failed && isAsked),
    reload,
  };
}

/** A record that the store keeps, or undefined if it was read before the newest change. */
export function useStillTrue<Value extends object>(record: Value | null | undefined) {
  const count = useCount();
  return record && !changes.isOutdated(record, count) ? record : undefined;
}

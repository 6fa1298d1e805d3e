import { useCallback, useEffect, useState } from 'react';
import { emitEvent, Events } from '@/core/events';
import { getCurrentRoute, reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { toasts } from '@/core/toast';
import { appState } from '@/platform/appstate';
import { back } from '@/platform/back';
import { afterAbsence, startCounting } from './absence';

let unblock: () => void = () => undefined;

/** Back must reach nothing beneath the password. It can be pressed at the return, before the password is drawn. */
const blockBack = (isLocked: boolean) => {
  unblock();
  unblock = isLocked ? back.block() : () => undefined;
};

/** Whether a customer who was away must show who they are, and what lets them go on where they were. */
export const useLock = () => {
  const [isLocked, setLocked] = useState(false);
  const cover = useCallback((isNeeded: boolean) => {
    blockBack(isNeeded);
    setLocked(isNeeded);
  }, []);

  useEffect(() => {
    // Whoever ends the session has opened another sign-in, which must not be covered.
    const stopWatching = session.onCustomerForgotten(() => cover(false));

    const comeBack = (seconds: number) => {
      const isSignedIn = session.isOpen() || session.isLocked();
      const next = afterAbsence(seconds, { isSignedIn, route: getCurrentRoute() });
      if (next === 'go on') return;
      emitEvent(Events.longAbsence);
      // One that was shown before the absence lies over the password: a sleeping phone stops its timer.
      toasts.hide();
      if (next === 'sign in') {
        session.lock();
        cover(true);
      } else if (next === 'start anew') {
        cover(false);
        session.requireSignIn();
        reset(ROUTE_NAMES.splash);
      }
    };

    let secondsAway: (() => number) | undefined;
    const stopListening = appState.listen((state) => {
      // An iPhone leaves in two steps; the absence counts from the first.
      if (state !== 'active') secondsAway ??= startCounting();
      else if (secondsAway) {
        const seconds = secondsAway();
        secondsAway = undefined;
        comeBack(seconds);
      }
    });
    return () => {
      stopWatching();
      stopListening();
    };
  }, [cover]);

  const unlock = () => {
    cover(false);
    // The session may have ended while the bank checked the password.
    if (session.isLocked()) session.open();
  };
  return { isLocked, unlock };
};

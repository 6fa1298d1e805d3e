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

/** Back must not change anything beneath the lock. It is blocked at once: it can be pressed before the lock renders. */
const blockBack = (isLocked: boolean) => {
  unblock();
  unblock = isLocked ? back.block() : () => undefined;
};

/** Whether the lock must ask for the password after an absence, and the function that opens it. */
export const useLock = () => {
  const [isLocked, setLocked] = useState(false);
  const cover = useCallback((isNeeded: boolean) => {
    blockBack(isNeeded);
    setLocked(isNeeded);
  }, []);

  useEffect(() => {
    // When the customer is forgotten, another sign-in opens, which the lock must not cover.
    const stopWatching = session.onCustomerForgotten(() => cover(false));

    const comeBack = (seconds: number) => {
      const isSignedIn = session.isOpen() || session.isLocked();
      const next = afterAbsence(seconds, { isSignedIn, route: getCurrentRoute() });
      if (next === 'go on') return;
      emitEvent(Events.longAbsence);
      // A toast from before the absence may still lie over the password, because a sleeping phone stops its timer.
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
      // On iPhones the app becomes inactive before it goes to the background. The absence begins with the first of the
      // two.
      if (state !== 'active') secondsAway ??= startCounting();
      else if (secondsAway) {
        const seconds = secondsAway();
        secondsAway = undefined;
        comeBack(seconds);
      }
    });
    const stopWaking = appState.onWake(comeBack);
    return () => {
      stopWatching();
      stopListening();
      stopWaking();
    };
  }, [cover]);

  const unlock = () => {
    cover(false);
    // The session may have ended while the bank checked the password.
    if (session.isLocked()) session.open();
  };
  return { isLocked, unlock };
};

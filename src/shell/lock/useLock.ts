import { useEffect, useState } from 'react';
import { emitEvent, Events } from '@/core/events';
import { getCurrentRoute, reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';
import { afterAbsence } from './absence';

/** Whether a customer who was away must show who they are, and what lets them go on where they were. */
export const useLock = () => {
  const [isLocked, setLocked] = useState(false);

  useEffect(() => {
    // Whoever ends the session has opened another sign-in, which must not be covered.
    const stopWatching = session.onCustomerForgotten(() => setLocked(false));

    const comeBack = (seconds: number) => {
      const isSignedIn = session.isOpen() || session.isLocked();
      const next = afterAbsence(seconds, { isSignedIn, route: getCurrentRoute() });
      if (next === 'go on') return;
      emitEvent(Events.longAbsence);
      if (next === 'sign in') {
        session.lock();
        setLocked(true);
      } else if (next === 'start anew') {
        setLocked(false);
        session.requireSignIn();
        reset(ROUTE_NAMES.splash);
      }
    };

    let leftAt: number | undefined;
    const stopListening = appState.listen((state) => {
      // An iPhone leaves in two steps; the absence counts from the first.
      if (state !== 'active') leftAt ??= Date.now();
      else if (leftAt !== undefined) {
        const seconds = (Date.now() - leftAt) / 1000;
        leftAt = undefined;
        comeBack(seconds);
      }
    });
    return () => {
      stopWatching();
      stopListening();
    };
  }, []);

  const unlock = () => {
    setLocked(false);
    // The session may have ended while the bank checked the password.
    if (session.isLocked()) session.open();
  };
  return { isLocked, unlock };
};

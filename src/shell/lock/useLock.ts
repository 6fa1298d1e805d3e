import { useEffect, useRef, useState } from 'react';
import { getCurrentRoute, reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';
import { afterAbsence, type Departure } from './absence';

/** Whether a customer who was away must show who they are, and what lets them go on where they were. */
export const useLock = () => {
  const [isLocked, setLocked] = useState(false);
  const locked = useRef(false);
  const left = useRef<Departure>(undefined);

  useEffect(() => {
    const lock = (value: boolean) => {
      locked.current = value;
      setLocked(value);
    };
    // Whoever ends the session has opened another sign-in, which must not be covered.
    const stopWatching = session.onCustomerForgotten(() => lock(false));

    const comeBack = () => {
      const next = afterAbsence(left.current, Date.now());
      if (next === 'go on') return;
      if (next === 'sign in' && (session.isOpen() || locked.current)) {
        session.lock();
        lock(true);
      } else {
        lock(false);
        session.requireSignIn();
        reset(ROUTE_NAMES.splash);
      }
    };
    const stopListening = appState.listen((state) => {
      if (state === 'active') comeBack();
      else left.current = { time: Date.now(), route: getCurrentRoute() };
    });
    return () => {
      stopWatching();
      stopListening();
    };
  }, []);

  const unlock = () => {
    locked.current = false;
    setLocked(false);
    session.open();
  };
  return { isLocked, unlock };
};

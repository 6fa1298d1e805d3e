import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { emitEvent, Events } from '@/core/events';
import { getCurrentRoute, reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { toasts } from '@/core/toast';
import { appState } from '@/platform/appstate';
import { back } from '@/platform/back';
import { afterAbsence, isVeryLong, startCounting } from './absence';

const comeBack = (seconds: number) => {
  const isSignedIn = session.isOpen() || session.isLocked();
  const next = afterAbsence(seconds, { isSignedIn, route: getCurrentRoute() });
  if (next === 'go on') return;
  emitEvent(Events.longAbsence, isVeryLong(seconds));
  // A toast from before the absence may still lie over the password, because a sleeping phone stops its timer.
  toasts.hide();
  if (next === 'sign in') session.lock();
  else if (next === 'start anew') {
    session.requireSignIn();
    reset(ROUTE_NAMES.splash);
  }
};

const watchAbsences = () => {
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
    stopListening();
    stopWaking();
  };
};

/** Locks the session after an absence, and returns whether it is locked. */
export const useLock = () => {
  useEffect(watchAbsences, []);
  // Unlike a state, this is rendered at once: before the next frame, and before Back can be pressed.
  const isLocked = useSyncExternalStore(session.onLockChanged, session.isLocked);
  // Back must not change anything beneath the lock.
  useLayoutEffect(() => (isLocked ? back.block() : undefined), [isLocked]);
  return isLocked;
};

import { appState } from '@/platform/appstate';
import { session } from './session';

/**
 * Resolves when the app's state changes or the session opens. The lock began to listen earlier, so it has already
 * reacted.
 */
const nextChange = () =>
  new Promise<void>((resolve) => {
    const changed = () => {
      subscriptions.forEach((unsubscribe) => unsubscribe());
      resolve();
    };
    const subscriptions = [appState.listen(changed), session.onOpened(changed)];
  });

/** Whether the app is inactive or locked. Before a sign-in it isn't locked. */
export const isOutOfSight = () => appState.current() !== 'active' || session.isLocked();

export const untilInSight = async () => {
  while (isOutOfSight()) await nextChange();
};

/** Waits until the app is in sight and its session open. By then another customer may have signed in. */
export const untilPresent = async () => {
  while (isOutOfSight() || !session.isOpen()) await nextChange();
};

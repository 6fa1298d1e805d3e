import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';

/** False in the background, under the lock and under another screen, where a screen stays mounted all the same. */
export function useIsInSight() {
  // A dialog's content has no screen of its own: it lies over all of them.
  const screen = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [
        appState.listen(onChange),
        session.onLocked(onChange),
        session.onOpened(onChange),
        screen?.addListener('focus', onChange),
        screen?.addListener('blur', onChange),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    [screen],
  );
  return useSyncExternalStore(
    subscribe,
    () => appState.current() !== 'background' && !session.isLocked() && screen?.isFocused() !== false,
  );
}

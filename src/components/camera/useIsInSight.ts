import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';

/**
 * False while the app is in the background, or while the lock or another screen covers this one. The screen stays
 * mounted then, so unmounting alone wouldn't release the camera.
 */
export function useIsInSight() {
  // Undefined in a dialog, which belongs to no screen but lies over all of them.
  const screen = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [
        appState.listen(onChange),
        session.onLockChanged(onChange),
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

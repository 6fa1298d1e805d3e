import { getCurrentRoute } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';

/** Asked after every wait: a voice command opens nothing behind the lock, or over a page that was opened meanwhile. */
export const isHomeInSight = () =>
  session.isOpen() && appState.current() === 'active' && getCurrentRoute() === ROUTE_NAMES.tabs.home;

import { getCurrentRoute } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { appState } from '@/platform/appstate';

/**
 * Checked after every wait: a voice command must not open anything behind the lock, or over a page that was opened
 * meanwhile.
 */
export const isHomeInSight = () =>
  session.isOpen() && appState.current() === 'active' && getCurrentRoute() === ROUTE_NAMES.tabs.home;

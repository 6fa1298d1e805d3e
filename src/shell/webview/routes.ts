/*
 * Maps three route names to screens whose code is imported separately, so this table loads none of
 * it.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

export const webviewRoutes = {
  [ROUTE_NAMES.webView]: lazyScreen(() => import('./WebViewScreen')),
  [ROUTE_NAMES.auth]: lazyScreen(() => import('./Auth')),
  [ROUTE_NAMES.staticPage]: lazyScreen(() => import('./StaticPage')),
};

import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

export const welcomeRoutes = {
  [ROUTE_NAMES.splash]: lazyScreen(() => import('./WelcomeContainer')),
};

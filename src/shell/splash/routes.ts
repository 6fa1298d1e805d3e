import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { SplashScreen } from './SplashScreen';

// Part of the first load.
export const splashRoutes = { [ROUTE_NAMES.splash]: SplashScreen };

import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { SplashScreen } from './SplashScreen';

// Not loaded lazily, because it is the first screen.
export const splashRoutes = { [ROUTE_NAMES.splash]: SplashScreen };

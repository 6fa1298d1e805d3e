import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import WelcomeContainer from './WelcomeContainer';

// Part of the first load; every other screen is wrapped in `lazyScreen` and loaded when it is first opened.
export const welcomeRoutes = { [ROUTE_NAMES.splash]: WelcomeContainer };

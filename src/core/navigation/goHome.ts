import { navigate } from './navigation';
import { ROUTE_NAMES } from './routeNames';

export const goHome = () => navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.home });

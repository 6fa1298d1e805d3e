import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ValueOf } from '@/core/constants/valueOf';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type RouteParams } from '@/core/navigation/routeNames';
import { LoginScreen } from '@/features/signin/routes';
import { splashRoutes } from '../splash/routes';
import { webviewRoutes } from '../webview/routes';

// These are bound elsewhere or nowhere.
const { tabs, depositAndCardTabs, slider, source, giftSendHistory, giftReceivedHistory, ...names } = ROUTE_NAMES;

export type ScreenName = ValueOf<typeof names>;

export const screenNames: readonly ScreenName[] = Object.values(names);

export type Screens = {
  [Name in ScreenName]: ComponentType<{
    route: RouteProp<RouteParams, Name>;
    navigation: NativeStackNavigationProp<RouteParams, Name>;
  }>;
};

const Tabs = lazyScreen(() => import('../tabs/AllScreenTabNavigator'));

/** What the sign-in will open at once, if it is there by then. */
export const prepareTabs = () => void Tabs.prepare();

/** The screens, as their features bring them. */
export const built = {
  ...splashRoutes,
  ...webviewRoutes,
  ...LoginScreen,
  [ROUTE_NAMES.tabScreens]: Tabs,
} satisfies Partial<Screens>;

const soon = lazyScreen(() => import('../soon/SoonScreen'));

/** Every screen over which the root navigator leads. */
export const screens: Screens = {
  ...(Object.fromEntries(screenNames.map((name) => [name, soon])) as Record<ScreenName, typeof soon>),
  ...built,
};

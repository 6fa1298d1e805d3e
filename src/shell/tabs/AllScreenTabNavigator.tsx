import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { sceneStyle } from '@/components/tabs/sceneStyle';
import { ROUTE_NAMES, type RouteParams, type TabParams } from '@/core/navigation/routeNames';
import * as extraservices from '@/features/extraservices/routes';
import { HeaderCustom } from '@/features/homewidgets/header/HeaderCustom';
import { HomeScreen } from '@/features/homewidgets/HomeScreen';
import * as moneytransfer from '@/features/moneytransfer/routes';
import * as payments from '@/features/payments/routes';
import { HeldPage } from '../navigator/HeldPage';
import { ScreenPlace } from '../navigator/ScreenPlace';
import { CardStackScreen } from './CardStackScreen';
import { TabBarCustom } from './TabBarCustom';
import { BOTTOM_TABS } from './tabs';
import { usePreparedScreens } from './usePreparedScreens';

const Tabs = createBottomTabNavigator<TabParams>();

const screens = {
  Card: CardStackScreen,
  Home: HomeScreen,
  ...payments.tabs,
  ...moneytransfer.tabs,
  ...extraservices.tabs,
};

const HOME = ROUTE_NAMES.tabs.home;

/** The five main pages. Each is mounted when it is first opened; Back leads from the others to Home. */
export default function AllScreenTabNavigator({ route }: { route: RouteProp<RouteParams, 'TabScreens'> }) {
  // Kept from the first render, because each later navigation to a tab replaces the route's parameters.
  const [routeOfSignIn] = useState(route);
  usePreparedScreens();
  return (
    <Tabs.Navigator
      initialRouteName={HOME}
      backBehavior="initialRoute"
      screenOptions={(page) => ({ headerShown: false, sceneStyle: sceneStyle(page) })}
      layout={({ state, navigation, children: pages }) => (
        <>
          <HeldPage state={state} screens={screens}>
            {pages}
          </HeldPage>
          {/* Beside the pages, not in `tabBar`: it shows a press at once, and takes the next one, while one is held. */}
          <TabBarCustom state={state} navigation={navigation as BottomTabBarProps['navigation']} />
        </>
      )}
      screenLayout={ScreenPlace}
      tabBar={() => null}
    >
      {BOTTOM_TABS.map(({ name }) =>
        name === HOME ? (
          <Tabs.Screen
            key={name}
            name={name}
            component={screens[name]}
            // Home reads the parameters with which the sign-in has opened the tabs.
            initialParams={{ ...routeOfSignIn }}
            options={{ headerShown: true, headerTransparent: true, header: () => <HeaderCustom /> }}
          />
        ) : (
          <Tabs.Screen key={name} name={name} component={screens[name]} />
        ),
      )}
    </Tabs.Navigator>
  );
}

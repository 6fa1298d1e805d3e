import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { front } from '@/components/press/front';
import { getCurrentRoute, navigationRef, reset, routeNameRef } from '@/core/navigation/navigation';
import { NO_LINKS } from '@/core/navigation/noLinks';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { analytics } from '@/platform/analytics';
import { followLinks } from './links/takeLinks';
import { AllScreenNavigator } from './navigator/AllScreenNavigator';

const remember = () => {
  routeNameRef.current = getCurrentRoute();
};

let shown: string | undefined;

const follow = () => {
  const { key } = navigationRef.getCurrentRoute() ?? {};
  if (key !== shown) front.change();
  shown = key;
  const name = getCurrentRoute();
  if (name && name !== routeNameRef.current) analytics.screen(name);
  remember();
  if (name !== ROUTE_NAMES.splash) return;
  // After the splash screen the customer has to sign in, and Back must not lead past that.
  if (session.isOpen()) session.requireSignIn();
  if (navigationRef.canGoBack()) reset(ROUTE_NAMES.splash);
};

export const RootNavigator = () => {
  useEffect(followLinks, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      direction="rtl"
      linking={NO_LINKS}
      documentTitle={{ formatter: () => 'تاورو' }}
      onReady={remember}
      onStateChange={follow}
    >
      <AllScreenNavigator />
    </NavigationContainer>
  );
};

import { NavigationContainer, type NavigationState, type PartialState } from '@react-navigation/native';
import { useEffect } from 'react';
import { TriggerEvent } from '@/components/frame/TriggerEvent';
import { haste } from '@/core/haste';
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

/** The keys of the open page and, before it, of those that hold it. */
const openKeys = (state: PartialState<NavigationState> | NavigationState | undefined): string[] => {
  const route = state?.routes.at(state.index ?? -1);
  return route ? [String(route.key), ...openKeys(route.state)] : [];
};

let shown: string | undefined;

const noteNewPage = () => {
  const keys = openKeys(navigationRef.getRootState());
  // Tabs register a moment after the page that holds them. That page is still the same.
  if (!shown || !keys.includes(shown)) haste.change();
  shown = keys.at(-1);
};

/** After the splash screen the customer has to sign in, and Back must not lead past that. */
const startAnew = () => {
  if (getCurrentRoute() !== ROUTE_NAMES.splash) return;
  if (session.isOpen() || session.isLocked()) session.requireSignIn();
  if (navigationRef.canGoBack()) reset(ROUTE_NAMES.splash);
};

const follow = () => {
  noteNewPage();
  const name = getCurrentRoute();
  if (name && name !== routeNameRef.current) analytics.screen(name);
  remember();
  startAnew();
};

/** Called at the app's start, and again when the customer goes on after an error that no other boundary has caught. */
const begin = () => {
  remember();
  startAnew();
};

export const RootNavigator = () => {
  useEffect(followLinks, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      direction="rtl"
      linking={NO_LINKS}
      documentTitle={{ formatter: () => 'تاورو' }}
      onReady={begin}
      onStateChange={follow}
    >
      <TriggerEvent>
        <AllScreenNavigator />
      </TriggerEvent>
    </NavigationContainer>
  );
};

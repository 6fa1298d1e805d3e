import { CommonActions, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { session } from '../session';
import {
  enterApp,
  getCurrentRoute,
  goBack,
  handleInternalPageNavigate,
  keepBeforePassword,
  navigate,
  navigationRef,
  replace,
  reset,
  returnTo,
} from './navigation';
import { isRouteName, ROUTE_NAMES } from './routeNames';
import { Navigator, Screen } from './testNavigator';

const Nothing = () => null;

const Tabs = () => (
  <Navigator>
    <Screen name="Home" component={Nothing} />
    <Screen name="Card" component={Nothing} />
  </Navigator>
);

const open = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

it('moves nobody before there is a navigator, then opens, returns, replaces and begins anew', () => {
  navigate(ROUTE_NAMES.settings);
  replace(ROUTE_NAMES.settings);
  reset(ROUTE_NAMES.splash);
  goBack();
  expect(getCurrentRoute()).toBeUndefined();

  render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="TabScreens" component={Tabs} />
        <Screen name="depositDetail" component={Nothing} />
        <Screen name="settings" component={Nothing} />
        <Screen name="profile" component={Nothing} />
        <Screen name="Splash" component={Nothing} />
      </Navigator>
    </NavigationContainer>,
  );
  expect(getCurrentRoute()).toBe('Home');
  session.open();

  act(() => navigate(ROUTE_NAMES.depositDetail, { accountNumber: '1' }));
  act(() => navigate(ROUTE_NAMES.settings));
  act(() => navigate(ROUTE_NAMES.depositDetail, { accountNumber: '2' }));
  expect(open()).toEqual(['TabScreens', 'depositDetail', 'settings', 'depositDetail']);
  act(() => navigate(ROUTE_NAMES.depositDetail, { accountNumber: '3' }));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountNumber: '3' });
  act(goBack);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountNumber: '2' });

  act(() => returnTo(ROUTE_NAMES.settings));
  expect(open()).toEqual(['TabScreens', 'depositDetail', 'settings']);
  // The page in front isn't opened over itself.
  act(() => navigate(ROUTE_NAMES.settings));
  expect(open()).toEqual(['TabScreens', 'depositDetail', 'settings']);
  act(() => replace(ROUTE_NAMES.profile));
  expect(open()).toEqual(['TabScreens', 'depositDetail', 'profile']);

  act(() => navigate(ROUTE_NAMES.tabScreens, { screen: 'Card' }));
  expect([open(), getCurrentRoute()]).toEqual([['TabScreens'], 'Card']);

  // A late answer waits under the lock, and opens nothing once the customer has to sign in anew.
  session.lock();
  act(() => navigate(ROUTE_NAMES.settings));
  expect(open()).toEqual(['TabScreens']);
  act(() => session.open());
  expect(open()).toEqual(['TabScreens', 'settings']);
  session.lock();
  act(() => navigate(ROUTE_NAMES.depositDetail, { accountNumber: '3' }));
  session.requireSignIn();
  act(() => reset(ROUTE_NAMES.splash));
  for (const move of [navigate, replace, reset]) act(() => move(ROUTE_NAMES.tabScreens));
  expect(open()).toEqual(['Splash']);

  // What a notification names waits until the customer has signed in.
  act(() => handleInternalPageNavigate('settings'));
  act(() => handleInternalPageNavigate('TabScreens/Card'));
  act(() => handleInternalPageNavigate('noSuchPage'));
  expect(open()).toEqual(['Splash']);
  act(() => session.open());
  expect([open(), getCurrentRoute()]).toEqual([['Splash', 'TabScreens'], 'Card']);

  // Back must not lead from a link's page to an older one, with forms for what has been paid on the new page.
  act(() => navigate(ROUTE_NAMES.settings));
  act(() => navigate(ROUTE_NAMES.profile));
  act(() => handleInternalPageNavigate('settings'));
  expect(open()).toEqual(['Splash', 'TabScreens', 'settings']);

  // A link names no deposit, so it leads to where one is chosen.
  act(() => handleInternalPageNavigate('depositDetail'));
  expect([open(), getCurrentRoute()]).toEqual([['Splash', 'TabScreens'], 'Card']);
});

it('lets no action that is dispatched directly lead past the password', () => {
  session.requireSignIn();
  render(
    <NavigationContainer ref={navigationRef}>
      <Navigator UNSTABLE_router={keepBeforePassword}>
        <Screen name="Splash" component={Nothing} />
        <Screen name="TabScreens" component={Tabs} />
      </Navigator>
    </NavigationContainer>,
  );
  const name = ROUTE_NAMES.tabScreens;
  for (const action of [
    CommonActions.navigate(name),
    StackActions.replace(name),
    CommonActions.reset({ routes: [{ name }] }),
  ]) {
    act(() => navigationRef.dispatch(action));
    expect(open()).toEqual(['Splash']);
  }
  act(() => enterApp('0012345679', undefined));
  expect(open()).toEqual(['TabScreens']);
});

it('tells names of screens from other words', () => {
  expect(['TabScreens', 'cheque', 'Home', 'tabs', 'toString'].filter(isRouteName)).toEqual(['TabScreens', 'cheque']);
});

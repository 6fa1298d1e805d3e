import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { back } from '@/platform/back';
import { session } from '../session';
import { isRouteName, ROUTE_NAMES, type RouteName, type RouteParams } from './routeNames';

/** What a screen is opened with; nothing, where it needs nothing. */
type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Filled by the root navigator. Before that, nobody goes anywhere. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The screen that was reported last, so that each is reported once. */
export const routeNameRef: { current: string | undefined } = { current: undefined };

/** The screens that show nothing of a customer. */
export const BEFORE_PASSWORD: ReadonlySet<string> = new Set([
  ROUTE_NAMES.nationalCodeScreen,
  ROUTE_NAMES.phoneNumberScreen,
  ROUTE_NAMES.setPasswordScreen,
  ROUTE_NAMES.slider,
  ROUTE_NAMES.splash,
]);

/** A late answer or a timer must not lead past the password: under the lock its screen waits, else it is dropped. */
const ifAllowed = (name: RouteName, move: () => void) => {
  if (!navigationRef.isReady()) return;
  if (session.isOpen() || BEFORE_PASSWORD.has(name)) move();
  else if (session.isLocked()) session.afterUnlock(move);
};

const open = (name: RouteName, params?: object) =>
  ifAllowed(name, () => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));

const leaveOnly = (name: RouteName, params?: object) =>
  navigationRef.resetRoot({ index: 0, routes: [{ name, params }] });

/** Opens a screen. One that is already under the current screen is returned to. */
export const navigate = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) => open(name, params);

/**
 * Opens a page that the bank names in a message or a notice, such as "TabScreens/Card/Deposits", after the sign-in if
 * the customer hasn't signed in. Names that this version of the app doesn't know open nothing.
 */
export const handleInternalPageNavigate = (path: string) => {
  const [name = '', ...screens] = path.split('/');
  if (!isRouteName(name)) return;
  const params = screens.reduceRight<object>((inner, screen) => ({ screen, params: inner }), {});
  session.whenOpen(() => open(name, params));
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

export const replace = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) =>
  ifAllowed(name, () => navigationRef.dispatch(StackActions.replace(name, params)));

/**
 * A `replace` that is bound to the screen now on top. By the time it is called another screen may lie over that one, or
 * it may be gone. The new screen opens on top all the same, and nothing else is closed; never the tabs either.
 */
export const replacerOfCurrentScreen = (): typeof replace => {
  const key = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.key : undefined;
  return (name, ...[params]) =>
    ifAllowed(name, () =>
      navigationRef.dispatch((state) => {
        const routes = [...state.routes.filter((route, index) => index === 0 || route.key !== key), { name, params }];
        return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state);
      }),
    );
};

/** Leaves this screen alone, whatever was open. */
export const reset = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) =>
  ifAllowed(name, () => leaveOnly(name, params));

/** The one way past the password, for the sign-in: shows the tabs and opens the session of this customer. */
export const enterApp = (nationalCode: string | undefined, params: RouteParams['TabScreens']) => {
  if (navigationRef.isReady()) leaveOnly(ROUTE_NAMES.tabScreens, params);
  session.open(nationalCode);
};

/** The innermost one: a tab rather than the screen of all tabs. */
export const getCurrentRoute = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

// The oldest listener: whatever else is open on the screen answers the Back key first.
back.listen(() => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
});

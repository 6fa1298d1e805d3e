import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { back } from '@/platform/back';
import { session } from '../session';
import { isRouteName, type RouteName, type RouteParams } from './routeNames';

/** What a screen is opened with; nothing, where it needs nothing. */
type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Filled by the root navigator. Before that, nobody goes anywhere. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The screen that was reported last, so that each is reported once. */
export const routeNameRef: { current: string | undefined } = { current: undefined };

const open = (name: RouteName, params?: object) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
};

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

export const replace = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
};

/** Leaves this screen alone, whatever was open. */
export const reset = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) => {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name, params }] });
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

import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { back } from '@/platform/back';
import { session } from '../session';
import { followLink } from './followLink';
import { pageInsteadOf, parentOfTab } from './linkedPages';
import { isRouteName, ROUTE_NAMES, type RouteName, type RouteParams } from './routeNames';

/** A screen's parameters. They can be left out if it needs none. */
type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Set once the root navigator is mounted. Until then every function below does nothing. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The screen that was last reported to analytics. It isn't reported again while it stays open. */
export const routeNameRef: { current: string | undefined } = { current: undefined };

/** The screens that show no customer's data. */
export const BEFORE_PASSWORD: ReadonlySet<string> = new Set([
  ROUTE_NAMES.nationalCodeScreen,
  ROUTE_NAMES.phoneNumberScreen,
  ROUTE_NAMES.setPasswordScreen,
  ROUTE_NAMES.slider,
  ROUTE_NAMES.splash,
]);

/** Late answers and timers must not lead past the password: they wait for the unlock, or are dropped. */
const ifAllowed = (name: RouteName, move: () => void) => {
  if (!navigationRef.isReady()) return;
  if (session.isOpen() || BEFORE_PASSWORD.has(name)) move();
  else if (session.isLocked()) session.afterUnlock(move);
};

let isEntering = false;

/**
 * For the root stack's router: until somebody has signed in, it refuses every action that would open a customer's
 * screen. Such an action can come late, because a screen's `navigation` still works after the screen is unmounted.
 */
export const keepBeforePassword = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const next = router.getStateForAction(state, action, options);
    if (isEntering || session.isOpen() || session.isLocked()) return next;
    return next?.routes.some(({ name }) => !BEFORE_PASSWORD.has(name)) ? state : next;
  },
});

/** Goes back to this page if it is open, and otherwise opens it. */
const goTo = (name: RouteName, params?: object) =>
  ifAllowed(name, () => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));

const open = (name: RouteName, params?: object) => {
  if (name === ROUTE_NAMES.tabScreens) return goTo(name, params);
  ifAllowed(name, () => {
    const inFront = navigationRef.getRootState()?.routes.at(-1);
    // A page that needs parameters shows one thing, such as one payment. Any other, such as the inbox, is told what to
    // show now.
    const isSame =
      inFront?.name === name && (!pageInsteadOf(name) || JSON.stringify(inFront.params) === JSON.stringify(params));
    navigationRef.dispatch(isSame ? CommonActions.navigate(name, params) : StackActions.push(name, params));
  });
};

const leaveOnly = (name: RouteName, params?: object) =>
  navigationRef.resetRoot({ index: 0, routes: [{ name, params }] });

/**
 * Opens a page over the current one, so that Back leads to where the customer came from: the same kind of page may be
 * open beneath, with another payment or list. Only the tabs are never opened twice.
 */
export const navigate = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) => open(name, params);

/** For the end of a task: goes back to the page on which it began, and closes all pages that were opened since. */
export const returnTo = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) => goTo(name, params);

/**
 * If the page is open beneath, closes it first, with all that was opened since. Otherwise Back would lead to a form for
 * something that the customer has paid on the new page.
 */
const openAnew = (name: RouteName, params: object) =>
  ifAllowed(name, () => {
    const routes = navigationRef.getRootState()?.routes ?? [];
    const place = routes.findIndex((route) => route.name === name);
    if (place > 0 && place < routes.length - 1) navigationRef.dispatch(StackActions.pop(routes.length - place));
    open(name, params);
  });

/**
 * Opens a page that the bank names in a message or a notice, such as "TabScreens/Card/Deposits", after the sign-in if
 * the customer hasn't signed in. Names that this version of the app doesn't know open nothing.
 */
export const handleInternalPageNavigate = (path: string): void => {
  const [name = '', ...screens] = path.split('/');
  const parent = parentOfTab(name);
  if (parent) return handleInternalPageNavigate(`${parent}/${path}`);
  if (!isRouteName(name)) return;
  const instead = pageInsteadOf(name);
  if (instead) return handleInternalPageNavigate(instead);
  const params = screens.reduceRight<object>((inner, screen) => ({ screen, params: inner }), {});
  followLink(() => openAnew(name, params));
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

export const replace = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) =>
  ifAllowed(name, () => navigationRef.dispatch(StackActions.replace(name, params)));

/**
 * Returns two kinds of `replace` for the screen that is on top now. When they are called later, that screen may be
 * covered by another one, or closed. `onTop` then still opens the new screen on top. `inPlace` opens it below the other
 * one, or not at all if the screen is closed. Neither closes any other screen, and the tabs always stay.
 */
export const replacersOfCurrentScreen = () => {
  const key = navigationRef.isReady() ? navigationRef.getRootState()?.routes.slice(1).at(-1)?.key : undefined;
  const replacer =
    (isOnTop: boolean): typeof replace =>
    (name, ...[params]) =>
      ifAllowed(name, () => {
        // `dispatch` could take a function, but would give it the state of the innermost navigator, which may be that
        // of the tabs.
        const state = navigationRef.getRootState();
        if (!state) return;
        const next = { name, params };
        const routes = isOnTop
          ? [...state.routes.filter((route) => route.key !== key), next]
          : state.routes.map((route) => (route.key === key ? next : route));
        navigationRef.resetRoot({ ...state, routes, index: routes.length - 1 } as typeof state);
      });
  return { onTop: replacer(true), inPlace: replacer(false) };
};

/** Resolves when the customer leaves the screen with this name; at once, if another one is in front. */
export const untilLeft = (name: RouteName) =>
  new Promise<void>((resolve) => {
    const isLeft = () => navigationRef.getRootState()?.routes.at(-1)?.name !== name;
    if (isLeft()) return resolve();
    const stop = navigationRef.addListener('state', () => {
      if (!isLeft()) return;
      stop();
      resolve();
    });
  });

/** Opens this screen and closes all others. */
export const reset = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) =>
  ifAllowed(name, () => leaveOnly(name, params));

/** The only way past the password. The sign-in calls it: it shows the tabs and opens the session of this customer. */
export const enterApp = (nationalCode: string | undefined, params: RouteParams['TabScreens']) => {
  // The tabs come first: what has waited for the session opens its screens over them.
  isEntering = true;
  if (navigationRef.isReady()) leaveOnly(ROUTE_NAMES.tabScreens, params);
  isEntering = false;
  session.open(nationalCode);
};

/** The innermost route: a tab rather than the screen that holds the tabs. */
export const getCurrentRoute = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

// This listener is the first one added, so it is called last: sheets, dialogs and the like handle Back before the
// navigator.
back.listen(() => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
});

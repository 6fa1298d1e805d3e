import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { getCurrentRoute, navigationRef } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type RouteName } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { App } from '@/shell/App';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Bank } from './bank';
import { layOut } from './layout';
import { inspectReach } from './reach';
import { settle, until } from './settle';

const { sara } = PEOPLE;

const passwordField = () => screen.queryAllByTestId('passwordInput')[0];
const codeField = () => screen.queryByLabelText('کد تایید');
const wayIn = () => screen.queryAllByText('ورود به تاورو').at(-1);

const identify = async (bank: Bank) => {
  await act(async () => fireEvent.changeText(screen.getByTestId('nationalCode'), sara.nationalCode));
  await act(async () => fireEvent.press(screen.getByTestId('submit')));
  await until('the sheet for the code', codeField);
  const code = await bank.steer.code(sara.phoneNumber);
  await act(async () => fireEvent.changeText(codeField()!, code));
  await until('the password', passwordField);
};

let app: { unmountAsync(): Promise<void> } | undefined;

export const stop = async () => app?.unmountAsync();

/**
 * Starts the app and signs Sara in, whichever page the app starts with: the introduction, the national code or the
 * password.
 */
export const start = async (bank: Bank) => {
  await stop();
  session.requireSignIn();
  app = await renderAsync(<App />);
  await until('a first screen', () => wayIn() ?? passwordField() ?? screen.queryByTestId('nationalCode'));
  if (getCurrentRoute() === ROUTE_NAMES.slider) await act(async () => fireEvent.press(wayIn()!));
  await until('the sign-in', () => passwordField() ?? screen.queryByTestId('nationalCode'));
  if (!passwordField()) await identify(bank);
  await settle();
  await act(async () => fireEvent.changeText(passwordField()!, PASSWORD));
  await act(async () => fireEvent(passwordField()!, 'submitEditing'));
  await until('Home', () => session.isOpen() && getCurrentRoute() === ROUTE_NAMES.tabs.home);
  await settle();
};

/**
 * Whether the next screen can be opened. After a crash a screen can still be open, and some screens end the session.
 */
export const isOnTabs = () =>
  session.isOpen() &&
  navigationRef.isReady() &&
  navigationRef
    .getRootState()
    ?.routes.map(({ name }) => name)
    .join() === ROUTE_NAMES.tabScreens;

/** Opens a screen over the tabs, waits for all that it loads, and closes it again. */
export const visit = async (name: RouteName, params: object | undefined, whileOpen?: () => void) => {
  await act(async () => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));
  await settle();
  inspectReach(await layOut(), { isScreen: true });
  whileOpen?.();
  if (name === ROUTE_NAMES.tabScreens || !navigationRef.isReady() || !navigationRef.canGoBack()) return;
  await act(async () => navigationRef.dispatch(StackActions.popToTop()));
  await settle();
};

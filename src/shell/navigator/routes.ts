/*
 * Gathers the screens that the features and the shell export into one record keyed by route name,
 * and derives the names to register from ROUTE_NAMES. Both sides depend on ScreenName, so the
 * compiler notices when a name has no screen. On import it also gives the screen loader a function
 * that finds a screen by its name and prepares it.
 */
import type { ComponentType } from 'react';
import type { ValueOf } from '@/core/constants/valueOf';
import type { LoadedScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { loadScreensWith } from '@/core/navigation/screenLoader';
import * as accountopening from '@/features/accountopening/routes';
import * as cardaccounts from '@/features/cardaccounts/routes';
import * as chequebook from '@/features/chequebook/routes';
import * as depositaccounts from '@/features/depositaccounts/routes';
import * as extraservices from '@/features/extraservices/routes';
import * as gifts from '@/features/gifts/routes';
import * as homewidgets from '@/features/homewidgets/routes';
import * as loanrequests from '@/features/loanrequests/routes';
import * as moneytransfer from '@/features/moneytransfer/routes';
import * as payments from '@/features/payments/routes';
import * as rialwallets from '@/features/rialwallets/routes';
import { LoginScreen } from '@/features/signin/routes';
import * as transactionhistory from '@/features/transactionhistory/routes';
import * as usersettings from '@/features/usersettings/routes';
import { splashRoutes } from '../splash/routes';
import { TabScreens } from '../tabs/TabScreens';
import { webviewRoutes } from '../webview/routes';

// The names taken out here are no screens of the root navigator: they are registered elsewhere or not at all.
const { tabs, depositAndCardTabs, slider, source, giftSendHistory, giftReceivedHistory, ...names } = ROUTE_NAMES;

/**
 * A name taken out above is missing here too, and with it from `screenNames` and from the keys
 * that `screens` must have.
 */
export type ScreenName = ValueOf<typeof names>;

export const screenNames: readonly ScreenName[] = Object.values(names);

/**
 * Ties each name to a component that accepts the props of that very route, not just to some
 * component.
 */
type Screens = { [Name in ScreenName]: ComponentType<ScreenProps<Name>> };

/** Every screen of the root navigator, as its feature brings it. A route without a screen is a type error. */
export const screens: Screens = {
  ...splashRoutes,
  ...webviewRoutes,
  ...LoginScreen,
  ...accountopening.screens,
  ...cardaccounts.screens,
  ...chequebook.screens,
  ...depositaccounts.screens,
  ...extraservices.screens,
  ...gifts.screens,
  ...homewidgets.screens,
  ...loanrequests.screens,
  ...moneytransfer.screens,
  ...payments.screens,
  ...rialwallets.screens,
  ...transactionhistory.screens,
  ...usersettings.screens,
  [ROUTE_NAMES.tabScreens]: TabScreens,
};

// A name without a screen, or a screen that has no `prepare`, gives true at once. Otherwise the
// answer is whatever `prepare` brings.
loadScreensWith(async (name) => {
  // The cast doesn't prove that the name exists, hence the wider type. Without the check for
  // undefined, `in` would throw.
  const screen: object | undefined = screens[name as ScreenName];
  return screen && 'prepare' in screen ? (screen as LoadedScreen<object>).prepare() : true;
});

import { files } from '@/platform/files';
import { CACHE_STORAGE, CHANGE_NUMBER, NOTIFICATION_DATA, REFERRAL_CODE } from './constants/storageKeys';
import { getCurrentRoute, reset } from './navigation/navigation';
import { ROUTE_NAMES } from './navigation/routeNames';
import { session } from './session';
import { clearCustomer, holdsOtherCustomer } from './statestore/clearCustomer';
import { store } from './statestore/store';
import { removeValue } from './storage/records';
import { readSignIn, watchSignIn } from './storage/signIn';

/**
 * Records about the customer: widgets, Home's notices, a tapped notification. What `ownRecords.ts` has written stays,
 * because the app shows it only to its customer.
 */
const CUSTOMERS_RECORDS = [CACHE_STORAGE, REFERRAL_CODE, CHANGE_NUMBER, NOTIFICATION_DATA];

/** Leaves nothing of the customer in the store, the records or the device's cache. */
export const forgetCustomer = () => {
  session.forgetCustomer();
  store.dispatch(clearCustomer());
  for (const key of CUSTOMERS_RECORDS) void removeValue(key);
  void files.discardLeftovers();
};

/**
 * Called when somebody signs in with this code. If the previous customer signed out in another browser tab, this tab
 * still has their data.
 */
export const forgetOtherCustomer = (code: string) => {
  if (holdsOtherCustomer(store.getState(), code)) forgetCustomer();
};

/** Forgets the customer, closes their screens, and begins again at `route`. */
export const endSession = (route: typeof ROUTE_NAMES.splash | typeof ROUTE_NAMES.nationalCodeScreen) => {
  forgetCustomer();
  // An open splash screen isn't opened again: it leads to the next step by itself, and may be showing why the sign-in
  // failed.
  if (getCurrentRoute() !== ROUTE_NAMES.splash) reset(route);
};

/**
 * All tabs of a browser share the stored sign-in. When the customer signs out in one tab, or somebody else signs in
 * there, this ends the session in the other tabs too. Returns the function that stops watching.
 */
export const endWithStoredSignIn = () =>
  watchSignIn(async () => {
    const stored = await readSignIn();
    const customer = session.customer();
    if (customer !== undefined && customer !== stored?.nationalCode) endSession(ROUTE_NAMES.splash);
  });

import { files } from '@/platform/files';
import { CACHE_STORAGE, CHANGE_NUMBER, NOTIFICATION_DATA, REFERRAL_CODE } from './constants/storageKeys';
import { getCurrentRoute, reset } from './navigation/navigation';
import { ROUTE_NAMES } from './navigation/routeNames';
import { session } from './session';
import { clearCustomer, holdsOtherCustomer } from './statestore/clearCustomer';
import { store } from './statestore/store';
import { removeValue } from './storage/records';
import { readSignIn, startSignInAfresh, watchSignIn, type SignInRecord } from './storage/signIn';
import { showToast } from './toast';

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
  reset(route);
};

/**
 * Forgets a sign-in that the bank no longer accepts: wherever the customer is, the page for the national code opens.
 * Resolves with false if it has been renewed or replaced meanwhile.
 */
export const endRefusedSignIn = async (refused: Partial<SignInRecord>) => {
  if (!(await startSignInAfresh(refused))) return false;
  // The splash screen may lack the bank's configuration, without which nobody can sign in. Opened anew, it loads it and
  // then leads to that page.
  const isStarting = getCurrentRoute() === ROUTE_NAMES.splash;
  endSession(isStarting ? ROUTE_NAMES.splash : ROUTE_NAMES.nationalCodeScreen);
  showToast('دسترسی غیرمجاز!', 'با تیم پشتیبانی تماس بگیرید.');
  return true;
};

/** Ends the session, or a sign-in, unless `stored`, the device's sign-in record, is still that of its customer. */
export const endUnlessStored = (stored: Partial<SignInRecord> | undefined) => {
  const customer = session.customer();
  if (customer === undefined || customer === stored?.nationalCode) return false;
  // Their sign-in has only expired. Whoever is asked for the password can still give it, and signs in on this tab too.
  if (!stored?.nationalCode && !session.isOpen() && !session.isLocked()) return false;
  // The splash screen would ask them for the password of whoever has signed in on another tab.
  endSession(ROUTE_NAMES.nationalCodeScreen);
  showToast('لطفا دوباره وارد شوید', 'ورود شما روی این دستگاه به پایان رسیده است.');
  return true;
};

/**
 * All tabs of a browser share the stored sign-in. When the customer signs out in one tab, or somebody else signs in
 * there, this ends the session in the other tabs too. Returns the function that stops watching.
 */
export const endWithStoredSignIn = () => watchSignIn(async () => endUnlessStored(await readSignIn()));

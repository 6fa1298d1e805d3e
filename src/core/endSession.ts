import { CACHE_STORAGE, CHANGE_NUMBER, DRIVING_OFFENCES_PAID_LIST, REFERRAL_CODE } from './constants/storageKeys';
import { getCurrentRoute, reset } from './navigation/navigation';
import { ROUTE_NAMES } from './navigation/routeNames';
import { session } from './session';
import { clearCustomer } from './statestore/clearCustomer';
import { store } from './statestore/store';
import { removeValue } from './storage/records';

/** Records that don't say whose they are: widgets, the notices on Home, and plates with their paid offences. */
const CUSTOMERS_RECORDS = [CACHE_STORAGE, REFERRAL_CODE, CHANGE_NUMBER, DRIVING_OFFENCES_PAID_LIST];

/** Leaves nothing of the customer on the screens, under them or in the store, and begins again at `route`. */
export const endSession = (route: typeof ROUTE_NAMES.splash | typeof ROUTE_NAMES.nationalCodeScreen) => {
  session.forgetCustomer();
  store.dispatch(clearCustomer());
  for (const key of CUSTOMERS_RECORDS) void removeValue(key);
  // The splash screen finds its own way on, and may be showing why the sign-in failed.
  if (getCurrentRoute() !== ROUTE_NAMES.splash) reset(route);
};

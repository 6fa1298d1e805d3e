import { getCurrentRoute, reset } from './navigation/navigation';
import { ROUTE_NAMES } from './navigation/routeNames';
import { session } from './session';
import { clearCustomer } from './statestore/clearCustomer';
import { store } from './statestore/store';

/** Leaves nothing of the customer on the screens, under them or in the store, and begins again at `route`. */
export const endSession = (route: typeof ROUTE_NAMES.splash | typeof ROUTE_NAMES.nationalCodeScreen) => {
  session.forgetCustomer();
  store.dispatch(clearCustomer());
  // The splash screen finds its own way on, and may be showing why the sign-in failed.
  if (getCurrentRoute() !== ROUTE_NAMES.splash) reset(route);
};

import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { AUTH_CONFIG, CONFIG_STORAGE_KEY } from '@/core/constants/storageKeys';
import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { UserApi } from '@/core/net/UserApi';
import { session } from '@/core/session';
import { forgetOwn } from '@/core/storage/ownRecords';
import { removeValue } from '@/core/storage/records';

/** Ends the session at the bank, then on the device. If the bank refuses, the customer stays signed in. */
export const signOut = async () => {
  await UserApi.logout();
  // Removed before the splash screen opens: it would ask for the customer's password if it still found the sign-in.
  await Promise.all([removeValue(CONFIG_STORAGE_KEY), forgetOwn(AUTH_CONFIG, session.customer())]);
  endSession(ROUTE_NAMES.splash);
  generatingAnalyticEvent(eventNames.logout);
};

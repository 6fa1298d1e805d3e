import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { AUTH_CONFIG, CONFIG_STORAGE_KEY } from '@/core/constants/storageKeys';
import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { UserApi } from '@/core/net/UserApi';
import { removeValue } from '@/core/storage/records';

/** What the next start would go on from: the sign-in, and an identity check. */
const START_RECORDS = [CONFIG_STORAGE_KEY, AUTH_CONFIG];

/** Ends the session at the bank, then on the device. If the bank refuses, the customer stays signed in. */
export const signOut = async () => {
  await UserApi.logout();
  // First, because the splash screen would ask for the password of a customer whose record it still finds.
  await Promise.all(START_RECORDS.map((key) => removeValue(key)));
  endSession(ROUTE_NAMES.splash);
  generatingAnalyticEvent(eventNames.logout);
};

import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

// Every start leads to one of the two, and loads it on the way.
export const GetNationalCode = lazyScreen(() => import('./identifier/GetNationalCode'));
export const PasswordStep = lazyScreen(() => import('./password/PasswordStep'));

export const LoginScreen = {
  [ROUTE_NAMES.nationalCodeScreen]: GetNationalCode,
  [ROUTE_NAMES.phoneNumberScreen]: lazyScreen(() => import('./identifier/GetPhoneNumber')),
  [ROUTE_NAMES.setPasswordScreen]: PasswordStep,
};

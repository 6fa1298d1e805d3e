import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

export const LoginScreen = {
  [ROUTE_NAMES.nationalCodeScreen]: lazyScreen(() => import('./identifier/GetNationalCode')),
  [ROUTE_NAMES.phoneNumberScreen]: lazyScreen(() => import('./identifier/GetPhoneNumber')),
  [ROUTE_NAMES.setPasswordScreen]: lazyScreen(() => import('./password/PasswordStep')),
};

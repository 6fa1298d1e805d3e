import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    NationalCodeScreen: undefined;
    PhoneNumberScreen: undefined;
    resetPassword: undefined;
    SetPasswordScreen:
      | {
          hasPassword?: boolean;
          noLogo?: boolean;
          /** The customer still has to prove who they are. */
          isAuthenticated?: boolean;
          fastAuthenticationRequestStatus?: 'ACCEPTED' | 'REJECTED' | 'PENDING' | null;
          /** Seconds until a customer who was rejected may try again. */
          authenticationRemainingTtl?: number | null;
          /** Seconds until a pending check is decided. */
          approximateMinutesToUpdateStatus?: number | null;
        }
      | undefined;
  }
}

// Every start of the app opens one of these two, so they are loaded while it starts.
export const GetNationalCode = lazyScreen(() => import('./identifier/GetNationalCode'));
export const PasswordStep = lazyScreen(() => import('./password/PasswordStep'));

export const LoginScreen = {
  [ROUTE_NAMES.nationalCodeScreen]: GetNationalCode,
  [ROUTE_NAMES.phoneNumberScreen]: lazyScreen(() => import('./identifier/GetPhoneNumber')),
  [ROUTE_NAMES.resetPassword]: lazyScreen(() => import('./reset/ResetPasswordScreen')),
  [ROUTE_NAMES.setPasswordScreen]: PasswordStep,
} satisfies BuiltScreens;

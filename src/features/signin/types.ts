import type { RouteParams } from '@/core/navigation/routeNames';
import type { Tokens } from '@/core/storage/signIn';
import type { UserRecord } from '@/core/types/user';
import type { DeviceRecord } from './device/DeviceApi';

/** The state of the customer's identity check. Without one, no check was started. */
export type IdentityStatus = 'ACCEPTED' | 'REJECTED' | 'PENDING';

interface IdentityTimes {
  /** Seconds until a customer who was rejected may try again. */
  nextFastAuthenticationRemainingTtl?: number | null;
  /** Minutes until a pending check is decided. */
  approximateMinutesToUpdateStatus?: number | null;
}

/** The answer to the code from an SMS. */
export interface SignInAnswer extends Tokens, IdentityTimes {
  hasPassword: boolean;
  /** The customer still has to prove who they are. */
  authenticationRequired: boolean;
  fastAuthenticationRequestStatus?: IdentityStatus | null;
}

/** The answer to the password. */
export interface LoginAnswer extends UserRecord {
  token?: Partial<Tokens> | null;
  currentDevice?: DeviceRecord | null;
  /** The types of account that the customer may open. */
  openAccountSubTypes?: unknown;
}

export interface ComparisonAnswer extends IdentityTimes {
  accepted: boolean;
  status?: IdentityStatus | null;
  rejectReason?: string | null;
}

/** A request for activation in a branch. */
export interface PersonalRequest {
  trackingCode?: string | null;
  status?: string | null;
}

/** The parameters of the password step. Inside the splash screen it has none. */
export type PasswordStepParams = NonNullable<RouteParams['SetPasswordScreen']>;

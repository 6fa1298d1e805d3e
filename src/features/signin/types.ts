import type { RouteParams } from '@/core/navigation/routeNames';
import type { Tokens } from '@/core/storage/signIn';
import type { UserRecord } from '@/core/types/user';
import type { DeviceRecord } from './device/DeviceApi';

/** How far the check of who the customer is has come. Without one, none was begun. */
export type IdentityStatus = 'ACCEPTED' | 'REJECTED' | 'PENDING';

interface IdentityTimes {
  /** Seconds until a customer who was rejected may try again. */
  nextFastAuthenticationRemainingTtl?: number | null;
  /** Minutes until a pending check is decided. */
  approximateMinutesToUpdateStatus?: number | null;
}

/** What a code from an SMS is exchanged for. */
export interface SignInAnswer extends Tokens, IdentityTimes {
  hasPassword: boolean;
  /** The customer still has to prove who they are. */
  authenticationRequired: boolean;
  fastAuthenticationRequestStatus?: IdentityStatus | null;
}

/** What the password opens. */
export interface LoginAnswer extends UserRecord {
  token?: Partial<Tokens> | null;
  currentDevice?: DeviceRecord | null;
  /** What kinds of account the customer may open. */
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

/** What the password step is opened with. Inside the splash screen it gets none. */
export type PasswordStepParams = NonNullable<RouteParams['SetPasswordScreen']>;

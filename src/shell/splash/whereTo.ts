import type { SignInRecord } from '@/core/storage/signIn';
import type { AppUpdate } from '@/core/types/config';
import { choosePlatform, isForceUpdate, optionalUpdate } from '@/core/util/appUpdate';
import type { OptionalDate } from '../update/optionalDate';

/** What decides which step follows the splash screen. */
export interface Facts {
  /** The day of the month. */
  today: number;
  forceUpdate?: readonly AppUpdate[];
  putOff?: Partial<OptionalDate>;
  signIn?: Partial<SignInRecord>;
}

export type Step = { name: 'update' | 'password' | 'newSignIn' };

/** An optional update is offered once a day. */
const showForceUpdateModal = (putOff: Facts['putOff'], today: number) => putOff?.optionalUpdateDate !== today;

const isUpdateDue = ({ today, forceUpdate, putOff }: Facts) => {
  const update = choosePlatform(forceUpdate);
  if (isForceUpdate(update?.minimumVersion, update?.latestVersion)) return true;
  return optionalUpdate(update?.latestVersion) && showForceUpdateModal(putOff, today);
};

export const whereTo = (facts: Facts): Step => {
  if (isUpdateDue(facts)) return { name: 'update' };
  const { accessToken, authenticationRequired, fastAuthenticationRequired, hasPassword } = facts.signIn ?? {};
  // The customer's identity counts as unproven until the bank has confirmed it.
  const isProven = authenticationRequired === false || fastAuthenticationRequired === false;
  // Whoever opens the app must not choose the first password of somebody who has only typed the code from an SMS.
  return { name: accessToken && isProven && hasPassword ? 'password' : 'newSignIn' };
};

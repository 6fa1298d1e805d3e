import type { SignInRecord } from '@/core/storage/signIn';
import type { AppUpdate } from '@/core/types/config';
import { choosePlatform, isForceUpdate, optionalUpdate } from '@/core/util/appUpdate';
import type { OptionalDate } from '../update/optionalDate';

/** What decides where a start leads. */
export interface Facts {
  today: Date;
  forceUpdate?: readonly AppUpdate[];
  putOff?: Partial<OptionalDate>;
  signIn?: Partial<SignInRecord>;
}

export type Step = { name: 'update' } | { name: 'password'; hasPassword: boolean } | { name: 'newSignIn' };

/** What may wait is offered once a day. */
const showForceUpdateModal = (putOff: Facts['putOff'], today: Date) => putOff?.optionalUpdateDate !== today.getDate();

const isUpdateDue = ({ today, forceUpdate, putOff }: Facts) => {
  const update = choosePlatform(forceUpdate);
  if (isForceUpdate(update?.minimumVersion, update?.latestVersion)) return true;
  return optionalUpdate(update?.latestVersion) && showForceUpdateModal(putOff, today);
};

export const whereTo = (facts: Facts): Step => {
  if (isUpdateDue(facts)) return { name: 'update' };
  const { accessToken, authenticationRequired, fastAuthenticationRequired, hasPassword } = facts.signIn ?? {};
  // Who they are counts as unproven until the bank has said otherwise.
  const isProven = authenticationRequired === false || fastAuthenticationRequired === false;
  return accessToken && isProven ? { name: 'password', hasPassword: hasPassword === true } : { name: 'newSignIn' };
};

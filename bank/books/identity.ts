import type { Books } from '.';
import type { Customer } from './customers';

/** The possible results when a customer's video is compared with his identity documents. */
export type Verdict = 'ACCEPTED' | 'REJECTED' | 'PENDING';

/** How far a customer has proved his identity. He can't use the app while this is "OWED", "REJECTED" or "PENDING". */
export type Identity = {
  state: 'KNOWN' | 'OWED' | Verdict;
  /** When a rejected customer may try again, or a pending check is decided. */
  until: number;
  /** When the customer first heard that his check is pending. */
  toldAt?: number;
  /** The result of the next decision. */
  next: Verdict;
  /** The request for an activation in a branch, if the customer has made one. */
  branch?: { trackingCode: string; askedAt: number; status?: 'ACCEPTED' | 'REJECTED' };
};

export const REJECTED_FOR_MS = 10 * 60_000;
/** The waiting time that the customer is told. The staff of a running practice bank decide sooner. */
export const PENDING_FOR_MS = 30 * 60_000;
const BRANCH_TAKES_MS = 60_000;

/** Makes the decision that a test has set, or else accepts the customer. */
export function decide(identity: Identity, now: number): Verdict {
  const verdict = identity.next;
  identity.state = verdict;
  identity.until = now + { ACCEPTED: 0, REJECTED: REJECTED_FOR_MS, PENDING: PENDING_FOR_MS }[verdict];
  identity.next = 'ACCEPTED';
  identity.toldAt = undefined;
  return verdict;
}

/** Activates a customer once the branch has had enough time for his request. */
export function letBranchDecide({ clock, phones }: Books, { identity, phoneNumber }: Customer): void {
  const { branch } = identity;
  if (branch && !branch.status && clock.now() >= branch.askedAt + BRANCH_TAKES_MS) {
    branch.status = 'ACCEPTED';
    phones.send({ phoneNumber, text: 'شعبه هویت شما را تایید کرد. دوباره وارد تاورو شوید.' });
  }
  if (branch?.status === 'ACCEPTED') identity.state = 'ACCEPTED';
}

export function owesIdentity({ identity }: Customer, now: number): boolean {
  if (identity.state === 'PENDING' && now >= identity.until) decide(identity, now);
  return identity.state === 'OWED' || identity.state === 'REJECTED' || identity.state === 'PENDING';
}

/** The fields about the identity check that the app's answers contain. */
export function identityStatus(customer: Customer, now: number) {
  const authenticationRequired = owesIdentity(customer, now);
  const { state, until } = customer.identity;
  if (state === 'PENDING') customer.identity.toldAt ??= now;
  return {
    authenticationRequired,
    fastAuthenticationRequestStatus: state === 'KNOWN' || state === 'OWED' ? undefined : state,
    nextFastAuthenticationRemainingTtl: state === 'REJECTED' ? Math.max(0, Math.ceil((until - now) / 1000)) : undefined,
    approximateMinutesToUpdateStatus: state === 'PENDING' ? Math.ceil((until - now) / 60_000) : undefined,
  };
}

import type { Books } from '.';
import type { Customer } from './customers';

/** What the comparison of a customer's video with his identity can say. */
export type Verdict = 'ACCEPTED' | 'REJECTED' | 'PENDING';

/** How far a customer has proved who he is. Only "OWED", "REJECTED" and "PENDING" keep him out. */
export type Identity = {
  state: 'KNOWN' | 'OWED' | Verdict;
  /** When a rejected customer may try again, or a pending check is decided. */
  until: number;
  /** When the customer first heard that his check is pending. */
  toldAt?: number;
  /** What the next decision will be. */
  next: Verdict;
  /** The activation in a branch, once the customer has asked for it. */
  branch?: { trackingCode: string; askedAt: number; status?: 'ACCEPTED' | 'REJECTED' };
};

export const REJECTED_FOR_MS = 10 * 60_000;
/** What the customer is told. The staff of a running bank are quicker. */
export const PENDING_FOR_MS = 30 * 60_000;
const BRANCH_TAKES_MS = 60_000;

/** Decides as a test has ordered, else in the customer's favour. */
export function decide(identity: Identity, now: number): Verdict {
  const verdict = identity.next;
  identity.state = verdict;
  identity.until = now + { ACCEPTED: 0, REJECTED: REJECTED_FOR_MS, PENDING: PENDING_FOR_MS }[verdict];
  identity.next = 'ACCEPTED';
  identity.toldAt = undefined;
  return verdict;
}

/** Activates a customer whose request has lain at the branch for long enough. */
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

/** The fields about the check in the answers to the app. */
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

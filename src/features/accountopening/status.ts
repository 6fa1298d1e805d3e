import { MAP_STATUS_WITH_STEPS_V2, STEPS, STEPS_STATUS_V2, type Status, type Step } from './constants';
import type { CustomerRequest } from './types';

/** Undefined for a state that the app doesn't know. */
export const knownStatus = (text: string | null | undefined) =>
  Object.values(STEPS_STATUS_V2).find((status) => status === text);

export const stepOf = (status: Status): Step => MAP_STATUS_WITH_STEPS_V2[status] ?? STEPS.resultOfRegistration;

const hasReachedExpert = (status: Status | undefined) =>
  status !== undefined && (status === STEPS_STATUS_V2.REJECTED || stepOf(status) === STEPS.resultOfRegistration);

/**
 * The state that the wizard has stored, while it is still valid. Once an expert of the bank has the request, its state
 * changes without the app, and only the server knows it.
 */
export function standingStatus(stored: string | null, request: CustomerRequest | undefined): Status | undefined {
  const own = knownStatus(stored);
  return hasReachedExpert(own) || hasReachedExpert(knownStatus(request?.status)) ? undefined : own;
}

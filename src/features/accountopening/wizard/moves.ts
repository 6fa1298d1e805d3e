import { MAP_STATUS_WITH_STEPS_V2, STEPS, STEPS_STATUS_V2, type Status, type Step } from '../constants';
import { knownStatus, standingStatus, stepOf } from '../status';
import type { ApplicantBody, CustomerRequest, StepAnswer } from '../types';

const ORDER: readonly Step[] = Object.values(STEPS);
const WAITING = Object.values(STEPS_STATUS_V2).filter((status) => status !== STEPS_STATUS_V2.REJECTED);

export const stepBefore = (step: Step): Step | undefined => ORDER[ORDER.indexOf(step) - 1];
export const stepAfter = (step: Step): Step | undefined => ORDER[ORDER.indexOf(step) + 1];

export interface Move {
  step: Step;
  /** Written to the store, so that the wizard opens at this step the next time. */
  status: Status | null;
}

export const jumpTo = (status: Status): Move => ({ step: stepOf(status), status });

function moveTo(step: Step): Move {
  if (step === STEPS.recordingVideo) return { step, status: STEPS_STATUS_V2.WAITING_FOR_VIDEO };

  return { step, status: WAITING.find((status) => MAP_STATUS_WITH_STEPS_V2[status] === step) ?? null };
}

export function openingStep(request: CustomerRequest | undefined, stored: string | null): Step {
  const status = request && (standingStatus(stored, request) ?? knownStatus(request.status));
  return status ? stepOf(status) : STEPS.stateOfCustomerRegistration;
}

/** The next step: the one that the bank's answer names, or else the next in order. Undefined after the last step. */
export function moveAfter(step: Step, answer: StepAnswer | undefined): (Move & { isForward: boolean }) | undefined {
  const status = knownStatus(answer?.status);
  if (status) return { ...jumpTo(status), isForward: false };
  const next = stepAfter(step);
  return next && { ...moveTo(next), isForward: true };
}

/**
 * During a correction, Back leads to the preview. Otherwise it leads only to a step that sends nothing: in any other
 * step, the customer could go on only by sending the same data again.
 */
export function moveBack(step: Step, statusAtBank: string | null | undefined): Move | undefined {
  if (step === STEPS.userIdentifyInfo) return moveTo(STEPS.stateOfCustomerRegistration);
  if (step === STEPS.recordingVideo) return moveTo(STEPS.recordingVideoGuid);
  const isBeforePreview = ORDER.indexOf(step) < ORDER.indexOf(STEPS.previewOfCustomerData);
  const isComplete = statusAtBank === STEPS_STATUS_V2.WAITING_FOR_USER_CONFIRM;
  return isComplete && isBeforePreview ? moveTo(STEPS.previewOfCustomerData) : undefined;
}

const given = <Fields extends object>(fields: Fields): Partial<Fields> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null && value !== undefined)) as Fields;

/**
 * Adds the bank's answer to the request. A missing or null field keeps its old value. `information` is replaced as a
 * whole, but keeps the sentence for the video if the new one is missing.
 */
export const withAnswer = (request: CustomerRequest, answer: StepAnswer | undefined): CustomerRequest => {
  const information = answer?.information ?? request.information;
  const videoMessage = information?.videoMessage || request.information?.videoMessage;
  return { ...request, ...given(answer ?? {}), information: information && { ...information, videoMessage } };
};

/** Values of the form that the bank has accepted are kept until a later answer replaces them. */
export const withSent = (request: CustomerRequest, sent: Partial<ApplicantBody>): CustomerRequest => {
  const { serialNumber, postalCode, issueDate, married } = sent;
  const { address, ...information } = request.information ?? {};
  const hasMoved = postalCode && postalCode !== information.postalCode;
  return {
    ...request,
    ...given({ serialNumber, postalCode }),
    information: {
      ...information,
      ...given({ serialNumber, postalCode, issueDate, married }),
      address: hasMoved ? undefined : address,
    },
  };
};

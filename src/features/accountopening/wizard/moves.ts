import { MAP_STATUS_WITH_STEPS_V2, STEPS, STEPS_STATUS_V2, type Status, type Step } from '../constants';
import { knownStatus, standingStatus, stepOf } from '../status';
import type { ApplicantBody, CustomerRequest, StepAnswer } from '../types';

const ORDER: readonly Step[] = Object.values(STEPS);
const WAITING = Object.values(STEPS_STATUS_V2).filter((status) => status !== STEPS_STATUS_V2.REJECTED);

export const stepBefore = (step: Step): Step | undefined => ORDER[ORDER.indexOf(step) - 1];
export const stepAfter = (step: Step): Step | undefined => ORDER[ORDER.indexOf(step) + 1];

export interface Move {
  step: Step;
  /** What the store keeps for the next opening. */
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

/** To the state that the answer names, else one step on. Nothing follows the last step. */
export function moveAfter(step: Step, answer: StepAnswer | undefined): (Move & { isForward: boolean }) | undefined {
  const status = knownStatus(answer?.status);
  if (status) return { ...jumpTo(status), isForward: false };
  const next = stepAfter(step);
  return next && { ...moveTo(next), isForward: true };
}

/**
 * Out of a correction to the preview, and to a step that sends nothing. From any other earlier step the only way on
 * would be to send its part again.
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

/** An answer's fields replace the older ones whole; what it leaves out or empty stays. So does the video's sentence. */
export const withAnswer = (request: CustomerRequest, answer: StepAnswer | undefined): CustomerRequest => {
  const information = answer?.information ?? request.information;
  const videoMessage = information?.videoMessage || request.information?.videoMessage;
  return { ...request, ...given(answer ?? {}), information: information && { ...information, videoMessage } };
};

/** What the bank has taken from the form holds until a later answer says otherwise. */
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

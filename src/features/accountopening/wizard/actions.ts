/*
 * Pairs the wizard's steps with the data they send and the request that sends it. `useActions`
 * calls the current step's entry with that data and the request so far. A known status in the
 * answer chooses the next step; without one the wizard goes on in order.
 */
import { goBack } from '@/core/navigation/navigation';
import { CustomerDefinitionApi as Api } from '../api';
import type { Step } from '../constants';
import type { ApplicantBody, Capture, CustomerRequest, IdentityBody, StepAnswer } from '../types';

/** The data that each step sends. */
export interface StepData extends Record<Step, unknown> {
  STATE_OF_CUSTOMER_REGISTRATION: undefined;
  USER_IDENTIFY_INFO: IdentityBody;
  TAKE_FRONT_CARD_PIC: Capture;
  TAKE_BACK_CARD_PIC: Capture;
  TAKE_CUSTOMER_SIGNATURE: Capture;
  FILLING_FORM: ApplicantBody;
  RECORDING_VIDEO_GUID: undefined;
  RECORDING_VIDEO: Capture;
  PREVIEW_OF_CUSTOMER_DATA: undefined;
  RESULT_OF_REGISTRATION: undefined;
}

type Action<Data> = (stepData: Data, request: CustomerRequest) => Promise<{ data: StepAnswer | undefined } | undefined>;

/**
 * An entry may be missing: `useActions` then shows a message and stays at the step.
 */
export type StepActions = { [Name in Step]?: Action<StepData[Name]> };

/**
 * Unlike a missing entry, this counts as success, so the wizard moves on without a request.
 */
const nothing = async () => undefined;

/** The request that each step sends to the server. */
export const Actions_V2: Required<StepActions> = {
  STATE_OF_CUSTOMER_REGISTRATION: nothing,
  USER_IDENTIFY_INFO: Api.sendCustomerIdentityInfoV2,
  TAKE_FRONT_CARD_PIC: Api.uploadCardFrontForUserV2,
  TAKE_BACK_CARD_PIC: Api.uploadCardBackForUserV2,
  TAKE_CUSTOMER_SIGNATURE: Api.uploadSignatureImageForUserV2,
  FILLING_FORM: Api.finishIdentityInformationV2,
  RECORDING_VIDEO_GUID: nothing,
  RECORDING_VIDEO: Api.uploadVideoForUserV2,
  PREVIEW_OF_CUSTOMER_DATA: Api.confirmCustomerAccountRequestV2,
  // `useActions` can also call this entry after the answer to the confirmation was lost.
  RESULT_OF_REGISTRATION: async () => void goBack(),
};

import { CustomerDefinitionApi as Api } from '../api';
import { STEPS_STATUS_V2 } from '../constants';
import { Actions_V2, type StepActions } from './actions';

/**
 * The request that each step sends, in the older version of the bank's API. That version has no requests for the
 * applicant's identity and for the photos of the card.
 */
export const Actions = (closeSheet: () => void): StepActions => ({
  STATE_OF_CUSTOMER_REGISTRATION: Api.initCustomerAccount,
  TAKE_CUSTOMER_SIGNATURE: Api.uploadSignatureImageForUser,
  FILLING_FORM: async (body, { status }) => {
    const { data } = await Api.sendCustomerIdentityInfo(body);
    // After a correction the preview opens again, whatever state the answer contains.
    return { data: status === STEPS_STATUS_V2.WAITING_FOR_USER_CONFIRM ? { ...data, status } : data };
  },
  RECORDING_VIDEO_GUID: Actions_V2.RECORDING_VIDEO_GUID,
  RECORDING_VIDEO: Api.uploadVideoForUser,
  PREVIEW_OF_CUSTOMER_DATA: Api.confirmCustomerAccountRequest,
  RESULT_OF_REGISTRATION: async () => void closeSheet(),
});

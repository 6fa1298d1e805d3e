import {
  CITIES,
  CUSTOMER_CARD_BACK,
  CUSTOMER_CARD_BACK_V2,
  CUSTOMER_CARD_FRONT,
  CUSTOMER_CARD_FRONT_V2,
  CUSTOMER_CONFIRM,
  CUSTOMER_CONFIRM_2,
  CUSTOMER_IDENTITY,
  CUSTOMER_IDENTITY_EDIT_V2,
  CUSTOMER_IDENTITY_FINISH_V2,
  CUSTOMER_IDENTITY_V2,
  CUSTOMER_INIT,
  CUSTOMER_INQUIRY,
  CUSTOMER_INQUIRY_V2,
  CUSTOMER_POSTAL_CODE_INQUIRY,
  CUSTOMER_SIGNATURE_IMAGE,
  CUSTOMER_SIGNATURE_IMAGE_V2,
  CUSTOMER_VIDEO,
  CUSTOMER_VIDEO_V2,
  DEPOSIT_GROUP_VALIDATION,
  PROVINCES,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { formOf } from '@/core/net/request';
import type { Id } from '@/core/types/common';
import type { ApplicantBody, Capture, CustomerRequest, IdentityBody, PostalAddress, StepAnswer } from './types';

type Places = { id: Id; name?: string }[];
type Answer = StepAnswer | undefined;

/** A signature drawn on the screen is sent as a text field of the form, every other capture as a file. */
const uploadTo = (path: string) => (capture: Capture) =>
  HttpService.post<Answer>(
    path,
    formOf('fileBase64' in capture ? { fileBase64: capture.fileBase64 } : { file: capture }),
  );

export const CustomerDefinitionApi = {
  /** Newest first. */
  getCustomerAccountRequestsV2: () => HttpService.get<CustomerRequest[]>(CUSTOMER_INQUIRY_V2, { none: [] }),
  sendCustomerIdentityInfoV2: (body: IdentityBody) => HttpService.post<Answer>(CUSTOMER_IDENTITY_V2, body),
  finishIdentityInformationV2: (body: ApplicantBody) => HttpService.post<Answer>(CUSTOMER_IDENTITY_FINISH_V2, body),
  updateDefineCustomerV2: (body: Pick<ApplicantBody, 'serialNumber' | 'postalCode'>) =>
    HttpService.patch(CUSTOMER_IDENTITY_EDIT_V2, body),
  uploadCardFrontForUserV2: uploadTo(CUSTOMER_CARD_FRONT_V2),
  uploadCardBackForUserV2: uploadTo(CUSTOMER_CARD_BACK_V2),
  uploadSignatureImageForUserV2: uploadTo(CUSTOMER_SIGNATURE_IMAGE_V2),
  uploadVideoForUserV2: uploadTo(CUSTOMER_VIDEO_V2),
  confirmCustomerAccountRequestV2: () => HttpService.post<Answer>(CUSTOMER_CONFIRM_2),
  inquiryPostalCode: (params: { postalCode: string }) =>
    HttpService.get<{ postalAddress?: PostalAddress | null }>(CUSTOMER_POSTAL_CODE_INQUIRY, { params, none: {} }),
  getProvinces: () => HttpService.get<Places>(PROVINCES, { none: [] }),
  getCities: (params: { provinceId: Id }) => HttpService.get<Places>(CITIES, { params, none: [] }),
  validateDepositGroup: (key: string) =>
    HttpService.get<{ valid?: boolean; label?: string }>(DEPOSIT_GROUP_VALIDATION, { params: { key }, none: {} }),

  // The older version of the bank's API, used only by the wizard in a sheet.
  getCustomerAccountRequests: () => HttpService.get<CustomerRequest[]>(CUSTOMER_INQUIRY, { none: [] }),
  initCustomerAccount: () => HttpService.post<Answer>(CUSTOMER_INIT),
  sendCustomerIdentityInfo: (body: ApplicantBody) => HttpService.post<Answer>(CUSTOMER_IDENTITY, body),
  uploadCardFrontForUser: uploadTo(CUSTOMER_CARD_FRONT),
  uploadCardBackForUser: uploadTo(CUSTOMER_CARD_BACK),
  uploadSignatureImageForUser: uploadTo(CUSTOMER_SIGNATURE_IMAGE),
  uploadVideoForUser: uploadTo(CUSTOMER_VIDEO),
  confirmCustomerAccountRequest: () => HttpService.post<Answer>(CUSTOMER_CONFIRM),
};

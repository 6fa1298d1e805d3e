/*
 * Gathers the HTTP calls for loan requests, comments, files, contracts and loans in one object. A
 * form is walked in rounds: `getServiceStep` brings a step with its parameters, and `saveRequest`
 * sends the answers and may return the request's id, which the next round needs. Settlement and
 * instalment payment go through the helpers of `moneyOrder` instead of calling `HttpService` here.
 */
import {
  BPMS_COMMENT,
  BPMS_REQUEST,
  BPMS_REQUESTS,
  BPMS_SERVICES,
  BPMS_UPLOAD,
  CUSTOMER_FACILITIES,
  CUSTOMER_FACILITIES_CONTRACTS,
  CUSTOMER_FACILITIES_CONTRACTS_FILES,
  GENERAL_LOAN_INFO,
  LOANS_INQUIRIES,
  LOANS_INQUIRY,
  LOANS_SETTLEMENT,
  pathTo,
  PAY_SELVANE_LOAN,
} from '@/core/net/endpoints';
import { HttpService, type RequestOptions } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer, receiptOrder } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';
import type { Contract, Loan, LoanInquiry } from './loanTypes';
import type {
  BpmsService,
  LoanProduct,
  RequestComment,
  ServiceRequest,
  ServiceStep,
  StepAnswers,
  UploadResult,
} from './requestTypes';

interface InstalmentOrder {
  fromAccount: string;
  loanId: Id;
  /** Rials; 0 pays the instalment that is due. */
  amount: number;
  /** Only for somebody else's loan. */
  saveContact?: boolean;
}

export const BpmsApi = {
  getBPMSServices: () => HttpService.get<BpmsService[]>(BPMS_SERVICES, { none: [] }),
  getBPMSRequests: (params: { key: string }) =>
    HttpService.get<{ data?: ServiceRequest[] }>(BPMS_REQUESTS, { params, none: {} }),
  getLoansInquiries: (params: { productType: 'LOAN' }) =>
    HttpService.get<LoanProduct[]>(LOANS_INQUIRIES, { params, none: [] }),
  getLoansInquiry: (loanId: Id) => HttpService.get<unknown>(pathTo(LOANS_INQUIRY, loanId, 'inquiry'), { none: null }),
  /** The path comes from the form's field. */
  getBPMSFormOptions: (path: string) => HttpService.get<unknown>(path),
  getServiceStep: (serviceId: Id, requestId: Id, options: RequestOptions) =>
    HttpService.get<ServiceStep | null>(pathTo(BPMS_SERVICES, serviceId, 'request', requestId), options),
  // The path names only the service and the step, so the request itself is identified by
  // `serviceRequestId` in the body.
  saveRequest: (stepId: Id, serviceId: Id, body: StepAnswers, options: RequestOptions) =>
    HttpService.post<{ serviceRequestId?: Id } | null>(pathTo(BPMS_SERVICES, serviceId, 'step', stepId), body, options),
  changeServiceRequestStepStatus: (stepId: Id, requestId: Id) =>
    HttpService.post(pathTo(BPMS_REQUEST, requestId, 'step', stepId), {}),
  // The comments lie in a `data` field inside the answer's own `data`, so a caller reads
  // `data.data`, which may be missing.
  getBPMSComment: (params: { serviceRequestId: Id }) =>
    HttpService.get<{ data?: RequestComment[] }>(BPMS_COMMENT, { params, none: {} }),
  postBPMSComment: (body: { message: string; serviceRequestId: Id }) => HttpService.post(BPMS_COMMENT, body),
  postFiles: (form: FormData) => HttpService.post<UploadResult | null>(BPMS_UPLOAD, form),

  getCustomerFacilities: () => HttpService.get<{ loans?: Loan[] }>(CUSTOMER_FACILITIES, { none: {} }),
  getCustomerFacilityContract: (params: { loanId: string }) =>
    HttpService.get<Contract[]>(CUSTOMER_FACILITIES_CONTRACTS, { params, none: [] }),
  // The list of contracts carries no pictures; each is fetched here by its `nidFile`. The file may
  // be missing even in a successful answer, which `useContractFiles` treats like a failed request.
  getFileCustomerFacilityContract: (params: { fileId: Id; loanId: string }) =>
    HttpService.get<{ file?: string } | null>(CUSTOMER_FACILITIES_CONTRACTS_FILES, { params }),
  // The loan's id travels in the query parameters, and the body stays empty.
  thirdPartyDetailLoan: (params: { loanId: string }) =>
    HttpService.post<LoanInquiry | null>(GENERAL_LOAN_INFO, {}, { params }),
  loanSettlementRequest: (body: { loanNumber: string }) => moneyOrderWithoutAnswer(LOANS_SETTLEMENT, body),
  paySelvaneLoan: (body: InstalmentOrder) => receiptOrder(PAY_SELVANE_LOAN, body),
};

import {
  BPMS_COMMENT,
  BPMS_REQUEST,
  BPMS_REQUESTS,
  BPMS_SERVICES,
  BPMS_UPLOAD,
  LOANS_INQUIRIES,
  pathTo,
  PAY_SELVANE_LOAN,
} from '@/core/net/endpoints';
import { HttpService, type RequestOptions } from '@/core/net/HttpService';
import { moneyOrder } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';
import type { ReceiptRecord } from '@/core/types/receipt';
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
  getBPMSServices: () => HttpService.get<BpmsService[]>(BPMS_SERVICES),
  getBPMSRequests: (params: { key: string }) =>
    HttpService.get<{ data?: ServiceRequest[] } | null>(BPMS_REQUESTS, { params }),
  getLoansInquiries: (params: { productType: 'LOAN' }) => HttpService.get<LoanProduct[]>(LOANS_INQUIRIES, { params }),
  getServiceStep: (serviceId: Id, requestId: Id, options: RequestOptions) =>
    HttpService.get<ServiceStep | null>(pathTo(BPMS_SERVICES, serviceId, 'request', requestId), options),
  saveRequest: (stepId: Id, serviceId: Id, body: StepAnswers, options: RequestOptions) =>
    HttpService.post<{ serviceRequestId?: Id } | null>(pathTo(BPMS_SERVICES, serviceId, 'step', stepId), body, options),
  changeServiceRequestStepStatus: (stepId: Id, requestId: Id) =>
    HttpService.post(pathTo(BPMS_REQUEST, requestId, 'step', stepId), {}),
  getBPMSComment: (params: { serviceRequestId: Id }) =>
    HttpService.get<{ data?: RequestComment[] } | null>(BPMS_COMMENT, { params }),
  postBPMSComment: (body: { message: string; serviceRequestId: Id }) => HttpService.post(BPMS_COMMENT, body),
  postFiles: (form: FormData) => HttpService.post<UploadResult | null>(BPMS_UPLOAD, form),

  paySelvaneLoan: (body: InstalmentOrder) => moneyOrder<ReceiptRecord>(PAY_SELVANE_LOAN, body),
};

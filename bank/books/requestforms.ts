import type { CodeType } from './configuration';
import type { Customer } from './customers';
import type { Books } from './index';

export type Option = { code: string | number; value: string; dependencyValue?: string; [other: string]: unknown };

export type Field = {
  key: string;
  type: string;
  label?: string;
  viewMode?: string;
  /** The key of the group of fields to which it belongs. */
  under?: string;
  options?: Option[];
  config?: Record<string, unknown>;
  /** The validation rules by name: `{ REQUIRED: true, MIN: 1 }`. */
  rules?: Partial<Record<string, string | number | true>>;
  defaultValue?: Record<string, unknown>;
  [other: string]: unknown;
};

export type Step = {
  id: number;
  title: string;
  headerIcon?: string;
  config?: Record<string, unknown>;
  actions?: { type: 'SUBMIT' | 'CANCEL' | 'CONFIRM'; title: string; description?: string; needConfirm?: boolean }[];
  fields?: (request: ServiceRequest, books: Books) => Field[] | Promise<Field[]>;
  code?: CodeType;
  /** The customer must confirm the step with the biometric prompt, on phones that have one. */
  isSigned?: boolean;
  /**
   * Set if the staff review the request at this step. The function returns the step to which they send it back; if it
   * returns nothing, the request continues.
   */
  review?: (request: ServiceRequest) => { stepId: number; reason: string } | undefined;
};

/** A service with its steps. The last step only says that the request was successful. */
export type Service = { id: number; key: string; title: string; steps: Step[] };

export type Product = { id: number; title: string; description: string; enabled: boolean; config: { info: object } };

export type ServiceRequest = {
  id: number;
  customer: Customer;
  service: Service;
  product?: Product;
  step: Step;
  createdDate: number;
  /** When the request reached its present step. */
  since: number;
  /** The answers as they were sent, by the keys of the fields. */
  answers: Record<string, unknown>;
  /** Why the staff sent the request back. Set while it is at that step. */
  rejectReason?: string;
  rejections: number;
  /** The staff's last decision, until the customer has been told by SMS. */
  news?: string;
  comments: { id: number; message: string; createdDate: number; isStaffs: boolean }[];
};

/** How long the staff take to decide on a request or to answer a message. */
export const STAFF_MS = 20_000;

export function moveTo(request: ServiceRequest, step: Step | undefined, now: number): void {
  Object.assign(request, { step: step ?? request.step, since: now, rejectReason: undefined });
}

export const nextStepOf = ({ service: { steps }, step }: ServiceRequest) => steps[steps.indexOf(step) + 1];

/** Makes the staff's decision if it is due. This is called whenever somebody looks at the request. */
export function letStaffDecide(request: ServiceRequest, now: number): ServiceRequest {
  const { step, since, service } = request;
  if (!step.review || now < since + STAFF_MS) return request;
  const rejection = step.review(request);
  moveTo(request, rejection ? service.steps.find(({ id }) => id === rejection.stepId) : nextStepOf(request), now);
  if (rejection) Object.assign(request, { rejectReason: rejection.reason, rejections: request.rejections + 1 });
  request.news = `درخواست شما برای ${service.title} ${rejection ? `نیاز به اصلاح دارد. ${rejection.reason}` : 'بررسی و تایید شد.'}`;
  return request;
}

export function statusOf(request: ServiceRequest) {
  if (request.rejectReason) return 'REJECT_BY_ADMIN';
  return nextStepOf(request) ? 'IN_PROGRESS' : 'SUCCESS';
}

export const numberIn = (answer: unknown) => Number(String(answer).replaceAll(',', ''));

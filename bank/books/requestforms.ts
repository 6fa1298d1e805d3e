import type { CodeType } from './configuration';
import type { Customer } from './customers';
import type { Books } from './index';

export type Option = { code: string | number; value: string; dependencyValue?: string; [other: string]: unknown };

export type Field = {
  key: string;
  type: string;
  label?: string;
  viewMode?: string;
  /** The key of its field set. */
  under?: string;
  options?: Option[];
  config?: Record<string, unknown>;
  /** By kind: `{ REQUIRED: true, MIN: 1 }`. */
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
  /** Behind the biometric prompt, on phones that have one. */
  isSigned?: boolean;
  /** The step is with the staff. What they answer sends the request back to a step; nothing lets it go on. */
  review?: (request: ServiceRequest) => { stepId: number; reason: string } | undefined;
};

/** Its last step only tells that the request has succeeded. */
export type Service = { id: number; key: string; title: string; steps: Step[] };

export type Product = { id: number; title: string; description: string; enabled: boolean; config: { info: object } };

export type ServiceRequest = {
  id: number;
  customer: Customer;
  service: Service;
  product?: Product;
  step: Step;
  createdDate: number;
  /** When it came to its step. */
  since: number;
  /** By the fields' keys, as they were sent. */
  answers: Record<string, unknown>;
  /** While it stands at the step that the staff sent it back to. */
  rejectReason?: string;
  rejections: number;
  /** The staff's last decision, until it has gone out by SMS. */
  news?: string;
  comments: { id: number; message: string; createdDate: number; isStaffs: boolean }[];
};

/** How long the staff take over a request or a message. */
export const STAFF_MS = 20_000;

export function moveTo(request: ServiceRequest, step: Step | undefined, now: number): void {
  Object.assign(request, { step: step ?? request.step, since: now, rejectReason: undefined });
}

export const nextStepOf = ({ service: { steps }, step }: ServiceRequest) => steps[steps.indexOf(step) + 1];

/** What the staff would have decided by now is decided when somebody looks. */
export function letStaffDecide(request: ServiceRequest, now: number): ServiceRequest {
  const { step, since, service } = request;
  if (!step.review || now < since + STAFF_MS) return request;
  const rejection = step.review(request);
  moveTo(request, rejection ? service.steps.find(({ id }) => id === rejection.stepId) : nextStepOf(request), now);
  if (rejection) Object.assign(request, { rejectReason: rejection.reason, rejections: request.rejections + 1 });
  request.news = `درخواست ${service.title} شما ${rejection ? `برای اصلاح برگشت. ${rejection.reason}` : 'بررسی و تایید شد.'}`;
  return request;
}

export function statusOf(request: ServiceRequest) {
  if (request.rejectReason) return 'REJECT_BY_ADMIN';
  return nextStepOf(request) ? 'IN_PROGRESS' : 'SUCCESS';
}

export const numberIn = (answer: unknown) => Number(String(answer).replaceAll(',', ''));

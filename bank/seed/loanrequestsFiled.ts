import { DAY_MS } from '../books/clock';
import { perCustomer, type Customer } from '../books/customers';
import { letStaffDecide, statusOf, type ServiceRequest } from '../books/requestforms';
import { LOAN, PRODUCTS } from './loanrequestsForms';
import { PEOPLE } from './people';

/** Sara has a loan offer and a contract to read; Kaveh's request is being reviewed by the staff. */
const FILED = [
  { owner: PEOPLE.sara, id: 961, product: 0, stepId: 108, days: 12 },
  { owner: PEOPLE.sara, id: 987, product: 0, stepId: 107, days: 4 },
  { owner: PEOPLE.kaveh, id: 1024, product: 1, stepId: 106, days: 3 },
];

const memory = perCustomer<{ requests?: ServiceRequest[] }>(() => ({}));

const seeded = (customer: Customer, now: number) =>
  FILED.filter(({ owner }) => owner.nationalCode === customer.nationalCode).flatMap(({ id, product, stepId, days }) =>
    LOAN.steps
      .filter((step) => step.id === stepId)
      .map((step) => ({
        id,
        customer,
        service: LOAN,
        product: PRODUCTS[product],
        step,
        createdDate: now - days * DAY_MS,
        since: now,
        answers: { amount: 200_000_000, months: 24 },
        rejections: 1,
        comments: [],
      })),
  );

/** The customer's requests, the oldest first, after any decisions that the staff have made by now. */
export function requestsOf(customer: Customer, now: number): ServiceRequest[] {
  const requests = (memory(customer).requests ??= seeded(customer, now));
  for (const request of requests) letStaffDecide(request, now);
  return requests;
}

/**
 * The customer's requests, or none if he hasn't opened the list yet: his example requests are created when he does,
 * with dates counted from that moment.
 */
export const requestsSeenBy = (customer: Customer) => memory(customer).requests ?? [];

export const requestRecord = (request: ServiceRequest) => ({
  id: request.id,
  title: `درخواست ${request.service.title}`,
  status: statusOf(request),
  createdDate: request.createdDate,
  currentStep: { title: request.step.title },
  loan: request.product,
});

export const serviceRecord = ({ key, title, steps }: ServiceRequest['service']) => ({
  key,
  title,
  steps: steps.map((step) => ({ id: step.id, title: step.title })),
});

/** For Home: the customer's latest loan request, or else the invitation to make one. */
export function latestLoanRequest(customer: Customer, now: number) {
  const latest = requestsOf(customer, now)
    .filter(({ service }) => service === LOAN)
    .at(-1);
  return {
    item: latest
      ? requestRecord(latest)
      : { title: 'تسهیلات آنلاین', description: 'بدون مراجعه به شعبه درخواست دهید.' },
    service: serviceRecord(LOAN),
    id: LOAN.id,
    type: LOAN.key,
  };
}

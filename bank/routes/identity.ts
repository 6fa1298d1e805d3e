/*
 * Checks who a customer is, either by comparing a video or by a request to a branch. Both ways
 * work on the identity record of the customer, and the verdicts come from the books. A branch
 * request must be made before it can be followed.
 */
import { decide, identityStatus, letBranchDecide } from '../books/identity';
import { forPhones } from '../http/admission';
import { Refusal } from '../http/refusal';
import { persianDate } from '../views/persian';

export const NO_PICTURE = new Refusal(400, 'FILE_REQUIRED', 'تصویر نرسید', 'تصویر را دوباره بفرستید.');
const WRONG_BIRTHDAY = new Refusal(
  400,
  'BIRTH_DATE_MISMATCH',
  'تاریخ تولد نادرست',
  'تاریخ تولد با کد ملی شما همخوانی ندارد.',
);

const REASONS = { ACCEPTED: undefined, PENDING: undefined, REJECTED: 'چهره در فیلم با تصویر کارت ملی همخوانی ندارد.' };

/** The check of who a customer is: by video, or in a branch. */
export const identity = forPhones({
  'POST /auth/ocr/back': ({ files }) => {
    if (!files.file) throw NO_PICTURE;
    return { serial: '1K23456789' };
  },

  'POST /auth/recognition/compare': ({ books, customer, body, files }) => {
    if (!files.video) throw NO_PICTURE;
    const birthday = persianDate(Date.parse(customer.birthDate)).join('/');
    // A missing birth date falls back to the right one and passes. Only a date that is sent and
    // differs is refused.
    if (body.text('birthDate', birthday) !== birthday) throw WRONG_BIRTHDAY;
    // Read once, so that the verdict and the status are judged at the same moment.
    const now = books.clock.now();
    const verdict = decide(customer.identity, now);
    return {
      accepted: verdict === 'ACCEPTED',
      status: verdict,
      rejectReason: REASONS[verdict],
      ...identityStatus(customer, now),
    };
  },

  'POST /auth/requests/personal': ({ books, customer }) => {
    // Fills up to eight characters with sevens: 1024 becomes 77771024.
    const trackingCode = String(books.nextId()).padStart(8, '7');
    // Replaces an earlier request, so a customer has one at most.
    customer.identity.branch = { trackingCode, askedAt: books.clock.now() };
    return { trackingCode };
  },

  'GET /auth/requests/personal': ({ books, customer }) => {
    const { branch } = customer.identity;
    if (!branch) return [];
    // Must run before the status is read below, so that a decision that is due can show in this
    // answer.
    letBranchDecide(books, customer);
    return [{ trackingCode: branch.trackingCode, status: branch.status ?? 'WAITING_FOR_BANK_EMPLOYEE_TO_CHECK' }];
  },
});

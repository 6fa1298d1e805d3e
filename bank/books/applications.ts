import type { Books } from '.';
import { perCustomer, type Customer } from './customers';
import { signaturesOf } from './signatures';

/**
 * The parts of an application, in the order in which the customer is asked for them. Each is named after the state in
 * which the bank waits for it.
 */
export const PARTS = [
  'WAITING_FOR_CARD_FRONT_IMAGE',
  'WAITING_FOR_CARD_BACK_IMAGE',
  'WAITING_FOR_SIGNATURE_IMAGE',
  'WAITING_FOR_FURTHER_USER_INFORMATION',
  'WAITING_FOR_VIDEO',
] as const;

export type Part = (typeof PARTS)[number];
type Rejection = { step: Part; reason: string };

/** Somebody's request to become a customer. */
export type Application = {
  stage: 'NONE' | 'OPEN' | 'WAITING_FOR_ADMIN_CHECK' | 'REJECTED' | 'ACCEPTED';
  /** The parts received so far: the id of a file, or true for the form. */
  parts: Partial<Record<Part, string | true>>;
  details: { serialNumber?: string; postalCode?: string; issueDate?: string; married?: boolean };
  rejections: Rejection[];
  /** What the expert will object to at the next review. If this is empty, he accepts. */
  objections: Rejection[];
  confirmedAt: number;
};

export const REVIEW_SECONDS = 20;

/** At the first review the expert always objects, so that everybody who tries the app sees a rejection too. */
export const applicationOf = perCustomer<Application>(() => ({
  stage: 'NONE',
  parts: {},
  details: {},
  rejections: [],
  objections: [{ step: 'WAITING_FOR_CARD_BACK_IMAGE', reason: 'تصویر پشت کارت ملی خوانا نیست.' }],
  confirmedAt: 0,
}));

export const statusOf = ({ stage, parts }: Application) =>
  stage === 'OPEN' ? (PARTS.find((part) => !parts[part]) ?? 'WAITING_FOR_USER_CONFIRM') : stage;

/** Makes the expert's decision, if its time has come. */
export function review(books: Books, customer: Customer): void {
  const { clock, phones, files } = books;
  const application = applicationOf(customer);
  const isDue = clock.now() >= application.confirmedAt + REVIEW_SECONDS * 1000;
  if (application.stage !== 'WAITING_FOR_ADMIN_CHECK' || !isDue) return;

  const { phoneNumber } = customer;
  application.rejections = application.objections.splice(0);
  if (application.rejections.length) {
    application.stage = 'REJECTED';
    return phones.send({ phoneNumber, text: 'درخواست افتتاح حساب شما رد شد. آن را در تاورو اصلاح کنید.' });
  }
  application.stage = 'ACCEPTED';
  customer.cif = String(4_200_000 + customer.id);
  const signature = files.find(String(application.parts.WAITING_FOR_SIGNATURE_IMAGE), customer);
  if (signature) {
    signaturesOf(customer).push({
      signSerial: books.nextId(),
      signatureBase64png: signature.content.toString('base64'),
    });
  }
  phones.send({ phoneNumber, text: 'شما مشتری بانک دوراوی شدید. برای افتتاح سپرده دوباره وارد تاورو شوید.' });
}

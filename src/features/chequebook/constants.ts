/**
 * Holds the field names, methods and choices shared by the cheque screens and their rules. The
 * field names have to equal the keys of the form's values, because faults are looked up by them.
 * The lists are constant tuples from which the types are derived, so a new entry extends its type
 * too.
 */
export const CHEQUE_NUMBER_FIELD = 'chequeNumber';
export const CUSTOMER_TYPE_FIELD = 'customerType';
export const NATIONAL_CODE_FIELD = 'nationalCode';
export const DUE_DATE_FIELD = 'dueDate';
export const AMOUNT_FIELD = 'amount';
export const SHEBA_FIELD = 'sheba';
export const DESCRIPTION_FIELD = 'description';
export const REASON_FIELD = 'reason';
export const SHAHAB_ID = 'shahabId';
export const RECEIVER_NAME = 'receiverName';

export const chequeMethods = {
  ISSUE: 'ISSUE',
  ACCEPT: 'ACCEPT',
  TRANSFER: 'TRANSFER',
  INQUIRY_TRANSFER: 'INQUIRY_TRANSFER',
  CANCEL: 'CANCEL',
  INQUIRY: 'INQUIRY',
  INQUIRY_RECEIVER: 'INQUIRY_RECEIVER',
  INQUIRY_ISSUER: 'INQUIRY_ISSUER',
} as const;

export const inquiryTypes = [
  { id: chequeMethods.INQUIRY_ISSUER, title: 'استعلام صادرکننده', icon: 'IssueInquiry' },
  { id: chequeMethods.INQUIRY_RECEIVER, title: 'استعلام دریافت‌کننده', icon: 'ReceiverInquiry' },
  { id: chequeMethods.INQUIRY_TRANSFER, title: 'استعلام انتقال/عودت (چندامضایی)', icon: 'TransferInquiry' },
] as const;

export type InquiryType = (typeof inquiryTypes)[number];

/**
 * These numbers leave the app: a receiver who is a person is sent with idType 1.
 */
export const PERSON = 1;
export const LEGAL_ENTITY = 2;

export const customerTypes = [
  { id: PERSON, title: 'حقیقی', icon: 'Individual' },
  { id: LEGAL_ENTITY, title: 'حقوقی', icon: 'Legal' },
] as const;

export type CustomerType = (typeof customerTypes)[number];

/**
 * ORDINARY_CHEQUE takes its id from the first entry, so the order matters: with another type in
 * front, its id would no longer be 1.
 */
const chequeTypes = [
  { id: 1, title: 'عادی اشخاص', disable: false },
  { id: 2, title: 'رمزدار بین بانکی', disable: true },
  { id: 3, title: 'بانکی', disable: true },
] as const;

/** The only type of cheque that customers can register. Other types are issued by banks. */
export const ORDINARY_CHEQUE = { id: chequeTypes[0].id, title: 'عادی' } as const;

/** The rule of a required field. */
export const REQUIRED = {
  method: 'isEmpty',
  validWhen: false,
  label: 'وارد کردن این مقدار',
  message: 'الزامی است.',
} as const;

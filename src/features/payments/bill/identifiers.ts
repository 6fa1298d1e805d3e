import { checkNumberOnly } from '@/core/util/digits';
import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';
import { isMobileNumber } from '@/core/util/mobileNumber';
import type { BillKind } from '../types';
import { BILL_ID_FIELD, BILL_ID_LENGTH, KIND, PAYMENT_ID_FIELD } from './constants';
import { getBillTypeById, LANDLINE } from './kinds';

/** The check digit of a bill: modulo 11, with the weights 2 to 7 from the right. */
function checkDigitOf(digits: string): number {
  const rest = [...digits].reverse().reduce((sum, digit, place) => sum + Number(digit) * (2 + (place % 6)), 0) % 11;
  return rest < 2 ? 0 : 11 - rest;
}

const significant = (paymentId: string) => paymentId.replace(/^0+/, '') || '0';

const firstControlNumberValidator = (digits: string) => checkDigitOf(digits.slice(0, -1)) === Number(digits.at(-1));

/** The last digit of a payment id is a check digit for the bill id and the payment id together. */
export const secondControlNumberValidator = (billId: string, paymentId: string) =>
  checkNumberOnly(paymentId) && firstControlNumberValidator(billId + significant(paymentId));

/**
 * The amount in rials, which is part of the payment id: without its last five digits, the id is the amount in
 * thousands.
 */
export function getAmountByPayId(paymentId: string): string {
  const thousands = significant(paymentId).slice(0, -5);
  return thousands ? `${thousands}000` : '0';
}

interface Form {
  billId: string;
  /** The id of the chosen type. */
  type: string;
  types: readonly BillKind[];
}

function fitsKind(billId: string, { type, types }: Form): boolean {
  if (type === KIND.tel) return LANDLINE.test(billId);
  if (type === KIND.mobile) return isMobileNumber(billId);
  const isOfKind = type === KIND.paymentNumber || getBillTypeById(billId, types)?.id === type;
  return isOfKind && firstControlNumberValidator(billId);
}

const WRONG = { label: 'مقدار', validWhen: true, message: 'اشتباه است.' };

export const billPaymentValidator = new FormValidatorUtil([
  required(BILL_ID_FIELD, 'وارد کردن این مقدار'),
  {
    field: BILL_ID_FIELD,
    label: 'شماره قبض',
    method: 'isLength',
    args: [{ min: 6, max: BILL_ID_LENGTH }],
    validWhen: true,
    message: 'باید بین ۶ تا ۱۳ رقم باشد.',
  },
  { ...WRONG, field: BILL_ID_FIELD, method: fitsKind },
  {
    ...WRONG,
    field: PAYMENT_ID_FIELD,
    method: (paymentId: string, { type, billId }: Form) =>
      type !== KIND.paymentNumber || secondControlNumberValidator(billId, paymentId),
  },
]);

/*
 * Holds the rules of a card form: the names of its four fields, the validator for their values,
 * and the two functions that filter typed text and build the expiry. All values stay strings, so
 * leading zeros survive.
 */
import { FormValidatorUtil } from '@/core/util/FormValidatorUtil';

export const CCV2_FIELD = 'ccv2';
export const MONTH_FIELD = 'month';
export const YEAR_FIELD = 'year';
export const PASSWORD_FIELD = 'password';
const CCV2_MIN_LENGTH = 3;

export type CardField = typeof CCV2_FIELD | typeof MONTH_FIELD | typeof YEAR_FIELD | typeof PASSWORD_FIELD;

const required = { method: 'isEmpty', validWhen: false, message: 'الزامی است.' } as const;

export const cardTransferValidator = new FormValidatorUtil<CardField>([
  { field: CCV2_FIELD, label: '', ...required },
  {
    field: CCV2_FIELD,
    label: '',
    method: 'isLength',
    args: [{ min: CCV2_MIN_LENGTH }],
    validWhen: true,
    message: `باید حداقل ${CCV2_MIN_LENGTH} کاراکتر باشد.`,
  },
  { field: MONTH_FIELD, label: 'ماه', ...required },
  { field: YEAR_FIELD, label: 'سال', ...required },
  { field: PASSWORD_FIELD, label: 'رمز دوم کارت', ...required },
]);

/** YYMM. */
export const expDateOf = (year: string, month: string) => year.padStart(2, '0') + month.padStart(2, '0');

/** What a field keeps of a typed text: digits only, and of a month only what can become one of two digits. */
export function keptOf(field: CardField, text: string): string {
  // Filtering comes first, so the month test sees digits alone: "a1" passes as "1", while "2" is
  // cleared because no two-digit month starts with it.
  const digits = text.replace(/[^0-9]/g, '');
  return field === MONTH_FIELD && !/^[01]/.test(digits) ? '' : digits;
}

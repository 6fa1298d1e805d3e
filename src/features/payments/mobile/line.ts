import { required, type Rule } from '@/core/util/FormValidatorUtil';
import { isMobileNumber } from '@/core/util/mobileNumber';
import { checkPrefix, findOperator, type OperatorPrefixes } from '@/core/util/operators';
import { PHONE_NUMBER_FIELD, PHONE_NUMBER_LENGTH } from '../constants';

/** The mobile number for which a top-up or a package is bought. */
export interface Line {
  phoneNumber: string;
  /** Found by the number's prefix, or chosen by the customer. Editing the number discards the customer's choice. */
  operator?: string;
}

export const lineOf = (phoneNumber: string, prefixes: OperatorPrefixes): Line => ({
  phoneNumber,
  operator: findOperator(phoneNumber, prefixes),
});

/** If the operator changes, the chosen offers are cleared: they can't be bought from another operator. */
export const withLine = <Form extends Line>(form: Form, line: Line): Form | Line =>
  line.operator === form.operator ? { ...form, ...line } : line;

const LABEL = 'شماره همراه';

/** These rules expect the form's values to include the table of prefixes as `operators`. */
export const phoneNumberRules: Rule<typeof PHONE_NUMBER_FIELD>[] = [
  required(PHONE_NUMBER_FIELD, LABEL),
  {
    field: PHONE_NUMBER_FIELD,
    label: LABEL,
    method: 'isLength',
    args: [{ min: PHONE_NUMBER_LENGTH, max: PHONE_NUMBER_LENGTH }],
    validWhen: true,
    message: `باید ${PHONE_NUMBER_LENGTH} کاراکتر باشد.`,
  },
  {
    field: PHONE_NUMBER_FIELD,
    label: LABEL,
    method: (number: string, { operators }: { operators: OperatorPrefixes }) =>
      isMobileNumber(number) && checkPrefix(number.slice(1, 4), operators),
    validWhen: true,
    message: 'اشتباه است.',
  },
];

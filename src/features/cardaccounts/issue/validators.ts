import { FormValidatorUtil, requiredField } from '@/core/util/FormValidatorUtil';
import { FIELDS } from './constants';

const { PROVINCE, CITY, UNIT, ADDRESS, NO, DEPOSIT, POSTAL_CODE, GIFT_CARD_TEXT } = FIELDS;

/** Characters that can't be printed on a card: Latin letters and digits, symbols and emoji. */
const UNPRINTABLE = /[0-9A-Za-z\u2600-\u27BF\u{1F300}-\u{1F64F}\u{1F680}-\u{1FAFF}]/u;

export const addressValidators = new FormValidatorUtil([PROVINCE, CITY, UNIT, ADDRESS, NO].map(requiredField));

export const issueCardValidators = new FormValidatorUtil([
  requiredField(DEPOSIT),
  requiredField(POSTAL_CODE),
  {
    field: POSTAL_CODE.name,
    label: POSTAL_CODE.label,
    method: 'isLength',
    args: [{ min: POSTAL_CODE.length, max: POSTAL_CODE.length }],
    validWhen: true,
    message: `باید ${POSTAL_CODE.length} کاراکتر باشد.`,
  },
  requiredField(ADDRESS),
]);

export const issueGiftCardValidators = new FormValidatorUtil([
  {
    field: GIFT_CARD_TEXT.name,
    label: GIFT_CARD_TEXT.label,
    method: (text) => UNPRINTABLE.test(text),
    validWhen: false,
    message: 'لطفا کیبورد خود را فارسی کنید.',
  },
]);

import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';
import { AMOUNT_FIELD, SOURCE_FIELD, TYPE_FIELD } from '../constants';
import { phoneNumberRules } from '../mobile/line';

export const topUpValidator = new FormValidatorUtil([
  ...phoneNumberRules,
  required(AMOUNT_FIELD, 'مبلغ'),
  required(TYPE_FIELD, 'نوع'),
  required(SOURCE_FIELD, 'مبدا'),
]);

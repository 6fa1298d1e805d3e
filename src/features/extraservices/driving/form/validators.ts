/*
 * Builds one validator for each driving inquiry from the shared field tables, so that messages and
 * inputs use the same labels.
 */
import { FormValidatorUtil, requiredField } from '@/core/util/FormValidatorUtil';
import { isNationalCodeValid } from '@/core/util/nationalCode';
import { FIELDS, FIELDS_NEGATIVE_POINTS, FIELDS_RISK_POINTS } from '../constants';

/**
 * Not in the field tables, though both inquiries that take a fee require it.
 */
const DEPOSIT = { name: 'depositId', label: 'سپرده' } as const;

export const drivingOffenceValidator = new FormValidatorUtil([...Object.values(FIELDS), DEPOSIT].map(requiredField));

export const negativePointValidator = new FormValidatorUtil(
  [...Object.values(FIELDS_NEGATIVE_POINTS), DEPOSIT].map(requiredField),
);

export const riskPointValidator = new FormValidatorUtil([
  requiredField(FIELDS_RISK_POINTS.nationalCode),
  {
    field: 'nationalCode',
    label: FIELDS_RISK_POINTS.nationalCode.label,
    // The code passes when this returns true, as `validWhen` says.
    method: (code) => isNationalCodeValid(code),
    validWhen: true,
    message: 'اشتباه است.',
  },
  requiredField(FIELDS_RISK_POINTS.birthday),
]);

import { FormValidatorUtil, type Rule } from '@/core/util/FormValidatorUtil';
import { isNationalCodeValid } from '@/core/util/nationalCode';
import { FIELDS, FIELDS_NEGATIVE_POINTS, FIELDS_RISK_POINTS } from '../constants';

const required = <Field extends string>({ name, label }: { name: Field; label: string }): Rule<Field> => ({
  field: name,
  label,
  method: 'isEmpty',
  validWhen: false,
  message: 'الزامی است.',
});

const DEPOSIT = { name: 'depositId', label: 'سپرده' } as const;

export const drivingOffenceValidator = new FormValidatorUtil([...Object.values(FIELDS), DEPOSIT].map(required));

export const negativePointValidator = new FormValidatorUtil(
  [...Object.values(FIELDS_NEGATIVE_POINTS), DEPOSIT].map(required),
);

export const riskPointValidator = new FormValidatorUtil([
  required(FIELDS_RISK_POINTS.nationalCode),
  {
    field: 'nationalCode',
    label: FIELDS_RISK_POINTS.nationalCode.label,
    method: (code) => isNationalCodeValid(code),
    validWhen: true,
    message: 'اشتباه است.',
  },
  required(FIELDS_RISK_POINTS.birthday),
]);

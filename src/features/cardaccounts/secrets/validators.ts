/*
 * Defines the rule lists for forms that ask for card secrets, composed so that the password rule
 * is written once and shared by two of them.
 */
import { required, type Rule } from '@/core/util/FormValidatorUtil';

const CCV2_MIN_LENGTH = 3;

export type SecretField = 'ccv2' | 'month' | 'year' | 'password' | 'pan';

const atLeast = (field: SecretField, min: number, label: string, message: string): Rule<SecretField> => ({
  field,
  method: 'isLength',
  args: [{ min }],
  validWhen: true,
  label,
  message,
});

export const cvv2AndExpiryRules = [
  atLeast('ccv2', CCV2_MIN_LENGTH, '', `باید حداقل ${CCV2_MIN_LENGTH} کاراکتر باشد.`),
  required('month', 'ماه'),
  required('year', 'سال'),
];

export const pinRules = [required('password', 'رمز دوم کارت')];

export const validators = [...cvv2AndExpiryRules, ...pinRules];

/**
 * For pan, 15 characters fail the length rule and 16 pass; no maximum is set.
 */
export const validatorsWithPan = [
  ...pinRules,
  required('pan', 'شماره کارت هدیه'),
  atLeast('pan', 16, 'شماره کارت هدیه', 'را صحیح وارد کنید.'),
];

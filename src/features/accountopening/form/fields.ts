/*
 * Defines the label, icon and hint of each form field, and the validators built on them. The rules
 * take their labels from FIELDS, so a renamed field needs one change only. The sheets use the
 * validators of a single code, while the whole form is checked with the same length rules and a
 * few required fields.
 */
import { FormValidatorUtil, required, type Rule } from '@/core/util/FormValidatorUtil';
import type { IconName } from '@/theme/icons';

export interface Field {
  label: string;
  icon: IconName;
  description?: string;
}

/** The length of a card's serial number and of a postal code. */
export const CODE_LENGTH = 10;

/**
 * `satisfies` checks each entry against Field but keeps the exact keys, so the helpers below
 * accept only names that exist here.
 */
export const FIELDS = {
  identityNumber: {
    label: 'شماره شناسنامه',
    icon: 'Profile',
    description: 'برای متولدین ۱۳۶۸ به بعد همان کد ملی است.',
  },
  birthDate: { label: 'تاریخ تولد', icon: 'Calender', description: 'تاریخ تولد ثبت شده در شناسنامه' },
  serialNumber: { label: 'سریال پشت کارت ملی یا کد رهگیری', icon: 'Profile' },
  postalCode: { label: 'کدپستی', icon: 'PostalCode', description: 'کد ده رقمی پستی' },
  issueDate: {
    label: 'تاریخ تنظیم سند (صدور شناسنامه)',
    icon: 'Calender',
    description: 'در شناسنامه های جدید در صفحه ی دوم می باشد.',
  },
  province: { label: 'استان', icon: 'Location' },
  birthLocation: { label: 'محل صدور شناسنامه', icon: 'Location', description: 'ابتدا استان را انتخاب کنید.' },
  occupation: { label: 'شغل', icon: 'Job' },
  depositGroup: {
    label: 'کد سازمان یا گروه',
    icon: 'Discount',
    description: 'در صورتی که از طرف سازمان یا شرکتی به صورت گروهی افتتاح سپرده می‌کنید، این کد را وارد کنید.',
  },
} as const satisfies Record<string, Field>;

const filled = <Name extends keyof typeof FIELDS>(field: Name) => required(field, FIELDS[field].label);

/**
 * With min and max both 10, nine or eleven characters fail. Only the length counts, so a serial
 * number with a letter, such as 1K23456789, passes.
 */
const wholeCode = <Name extends 'serialNumber' | 'postalCode'>(field: Name): Rule<Name>[] => [
  filled(field),
  {
    field,
    label: FIELDS[field].label,
    method: 'isLength',
    args: [{ min: CODE_LENGTH, max: CODE_LENGTH }],
    validWhen: true,
    message: `باید ${CODE_LENGTH} کاراکتر باشد.`,
  },
];

export const identityValidators = new FormValidatorUtil((['identityNumber', 'birthDate'] as const).map(filled));
export const serialNumberValidators = new FormValidatorUtil(wholeCode('serialNumber'));
export const postalCodeValidators = new FormValidatorUtil(wholeCode('postalCode'));
/**
 * depositGroup is left out because it is optional, and married because it always holds a boolean.
 * Any other new field of the form needs its rule here to be required at submit.
 */
export const customerInfoValidators = new FormValidatorUtil([
  ...(['serialNumber', 'postalCode'] as const).flatMap(wholeCode),
  ...(['birthLocation', 'province', 'occupation', 'issueDate'] as const).map(filled),
]);

import { FIELDS } from '@/core/constants/automaticPayments';
import { FormValidatorUtil, requiredField } from '@/core/util/FormValidatorUtil';
import { dayToEpoch, epochToDay, todayInShamsi } from '@/core/util/paymentDays';
import type { BillInquiry, DirectDebitSetup } from '../types';

export interface FormValues extends Pick<DirectDebitSetup, 'periodicity' | 'periodAmount'> {
  deposit: string;
  /** Digits. */
  money: string;
  startDate: string;
  expiredDate: string;
}

/** How often a bill's direct debit can run: every `period` days or months. */
export const PERIODS = [
  { name: 'هر هفته', value: 'DAY', period: 7 },
  { name: 'هر ماه', value: 'MONTH', period: 1 },
  { name: 'هر فصل', value: 'MONTH', period: 3 },
] as const;

const [, MONTHLY] = PERIODS;
const TOO_LITTLE_RIALS = 10_000;
export const HIGHEST_CEILING = 999_999_999;

export const billValidator = new FormValidatorUtil([
  requiredField(FIELDS.deposit),
  requiredField(FIELDS.startDate),
  requiredField(FIELDS.expiredDate),
  requiredField(FIELDS.money),
  {
    field: FIELDS.money.name,
    method: (money: string) => Number(money) > TOO_LITTLE_RIALS,
    validWhen: true,
    label: '',
    message: 'مبلغ وارد شده باید بیشتر از هزار تومان باشد',
  },
]);

/**
 * The form's initial values. An existing direct debit keeps its start and its period; a new one runs monthly from
 * today.
 */
export function valuesOf(existing?: BillInquiry | null): FormValues {
  const { accountNumber, maxAmount, expired } = existing?.paymentAuthorization ?? {};
  return {
    deposit: accountNumber ?? '',
    money: String(maxAmount ?? ''),
    startDate: epochToDay(existing?.nextPayment) ?? todayInShamsi(),
    expiredDate: epochToDay(expired) ?? '',
    periodicity: existing?.periodicity ?? MONTHLY.value,
    periodAmount: existing?.periodAmount ?? MONTHLY.period,
  };
}

export const setupOf = (values: FormValues): DirectDebitSetup => ({
  accountNumber: values.deposit,
  expired: dayToEpoch(values.expiredDate) ?? '',
  maxAmount: values.money,
  nextInquiry: dayToEpoch(values.startDate) ?? '',
  periodAmount: values.periodAmount,
  periodicity: values.periodicity,
});

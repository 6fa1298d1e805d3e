import { numberWithCommas, withoutCommas } from '@/core/util/money';
import { dayToEpoch, epochToDay, PERIODS, todayInShamsi } from '@/features/moneytransfer';
import type { BillInquiry, DirectDebitSetup } from '../types';

export interface FormValues extends Pick<DirectDebitSetup, 'periodicity' | 'periodAmount'> {
  deposit: string;
  /** As typed, with commas. */
  money: string;
  startDate: string;
  expiredDate: string;
}

const [, MONTHLY] = PERIODS;

/** What the form opens with. An edit keeps its start and period; a new one runs monthly from today. */
export function valuesOf(existing?: BillInquiry | null): FormValues {
  const { accountNumber, maxAmount, expired } = existing?.paymentAuthorization ?? {};
  return {
    deposit: accountNumber ?? '',
    money: numberWithCommas(maxAmount),
    startDate: epochToDay(existing?.nextPayment) ?? todayInShamsi(),
    expiredDate: epochToDay(expired) ?? '',
    periodicity: existing?.periodicity ?? MONTHLY.value,
    periodAmount: existing?.periodAmount ?? MONTHLY.period,
  };
}

export const setupOf = (values: FormValues): DirectDebitSetup => ({
  accountNumber: values.deposit,
  expired: dayToEpoch(values.expiredDate) ?? '',
  maxAmount: withoutCommas(values.money),
  nextInquiry: dayToEpoch(values.startDate) ?? '',
  periodAmount: values.periodAmount,
  periodicity: values.periodicity,
});

import { FIELDS } from '@/core/constants/automaticPayments';
import { FormValidatorUtil, required, requiredField } from '@/core/util/FormValidatorUtil';
import { dayToEpoch, todayInShamsi } from '@/core/util/paymentDays';

const MOST_YEARS_AHEAD = 2;

const yearOf = (day: string) => Number(day.split('/')[0]);
const lastYear = () => yearOf(todayInShamsi()) + MOST_YEARS_AHEAD;

/** Only the year is compared, so any date in the last allowed year passes, even one after the date in the message. */
const checkMaximumYear = <Name extends string>({ name, label }: { name: Name; label: string }) => ({
  field: name,
  method: (day: string) => yearOf(day) <= lastYear(),
  validWhen: true,
  label,
  message: () => {
    // In the Persian calendar, 30 Esfand exists only in leap years, so it may not exist in the last allowed year.
    const monthAndDay = todayInShamsi().slice(4).replace('/12/30', '/12/29');
    return `حداکثر تا تاریخ ${lastYear()}${monthAndDay} قابل انتخاب است.`;
  },
});

const timeOf = (day: string) => Number(dayToEpoch(day) ?? 0);

export const needsReason = (type: string) => type.toUpperCase() !== 'NORMAL';

export const transferValidator = new FormValidatorUtil([
  requiredField(FIELDS.deposit),
  requiredField(FIELDS.startDate),
  requiredField(FIELDS.expiredDate),
  checkMaximumYear(FIELDS.startDate),
  checkMaximumYear(FIELDS.expiredDate),
  {
    field: FIELDS.expiredDate.name,
    method: (end: string, { startDate }: { startDate: string }) => timeOf(end) > timeOf(startDate),
    validWhen: true,
    label: FIELDS.expiredDate.label,
    message: 'باید بزرگتر از تاریخ شروع پرداخت باشد.',
  },
  { ...required(FIELDS.money.name, FIELDS.money.transferLabel), method: (money: string) => Number(money) === 0 },
  {
    ...requiredField(FIELDS.reasonDescription),
    method: (reason: string, { type }: { type: string }) => reason === '' && needsReason(type),
  },
  requiredField(FIELDS.transferType),
]);

import type { TransactionRow } from '@/components';
import { TRANSFER_TYPES_DETAIL } from '@/core/constants/transfers';
import { getTypeOfNumberToPersian } from '@/core/util/accountNumbers';
import { miladitoShamsi } from '@/core/util/dates';
import { pastOutcomeOf } from '@/core/util/outcome';
import { Colors } from '@/theme/colors';
import type { AutoTransferRun, AutoTransferTerms } from '../requests';
import { TRANSFER_PERIODS } from './fields';

const TRANSFER_STATE = {
  FAILED: { icon: 'Error', iconColor: Colors.danger, iconLabel: 'ناموفق' },
  SUCCESS: { icon: 'Success', iconColor: Colors.secondary, iconLabel: 'موفق' },
  UNKNOWN: { icon: 'Error', iconLabel: 'نامشخص' },
  SCHEDULED: { icon: 'Waiting', iconLabel: 'در انتظار' },
} as const;

export const isWaiting = ({ status }: AutoTransferRun) => status === 'SCHEDULED';

const TYPE_NAMES: Partial<Record<string, string>> = TRANSFER_TYPES_DETAIL;

export const nameOfType = (code?: string | null) => TYPE_NAMES[code?.toUpperCase() ?? ''] ?? '';

export const titleOf = ({ type }: AutoTransferRun) => `انتقال ${nameOfType(type?.code)}`.trim();

export const rowOf = (run: AutoTransferRun): TransactionRow => ({
  transactionDate: run.transactionDate,
  transactionAmountDebit: Number(run.amount) || null,
  type: { desc: titleOf(run) },
  extraInformation: run.destination?.fullName,
  oneTime: run.oneTime,
  ...TRANSFER_STATE[isWaiting(run) ? 'SCHEDULED' : pastOutcomeOf(run.status)],
});

function periodName({ periodicity, periodAmount }: AutoTransferTerms) {
  const known = TRANSFER_PERIODS.find(({ value, period }) => value === periodicity && period === Number(periodAmount));
  const unit = periodicity && { DAY: 'روز', MONTH: 'ماه' }[periodicity];
  return known?.name ?? (unit && periodAmount ? `هر ${periodAmount} ${unit}` : undefined);
}

/** The rows in the sheet of a run that is waiting. */
export function detailsOf({ oneTime }: AutoTransferRun, terms: AutoTransferTerms) {
  const lastDay = miladitoShamsi(terms.expirationDate, 'dddd jD jMMMM jYYYY');
  return [
    { name: `شماره ${getTypeOfNumberToPersian(terms.destination)} مقصد`, value: terms.destination },
    { name: 'شماره سپرده مبدا', value: terms.sourceAccountNumber },
    ...(oneTime
      ? [{ name: 'تاریخ انتقال', value: lastDay }]
      : [
          { name: 'دوره', value: periodName(terms) },
          { name: 'تاریخ پایان', value: lastDay },
        ]),
  ];
}

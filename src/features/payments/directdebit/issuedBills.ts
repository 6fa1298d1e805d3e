import { miladitoShamsi, type ServerDate } from '@/core/util/dates';
import type { IssuedBillRecord } from '../types';

interface Status {
  label: string;
  color: string;
  /** The actions that a press offers. Without any, a press shows the payments at once. */
  actions?: readonly ('pay' | 'cancel' | 'payments')[];
}

const WAITING: Status = { label: 'منتظر پرداخت', color: '#cb8f16', actions: ['pay', 'cancel'] };

const STATUS_MAP: Partial<Record<string, Status>> = {
  PAID: { label: 'پراخت شده', color: '#4ecb16' },
  FAILED: { label: 'ناموفق', color: '#cb161c', actions: ['pay', 'cancel', 'payments'] },
  WAITING,
  CANCELED: { label: 'لغو شده', color: '#6e6e6e', actions: ['pay', 'cancel', 'payments'] },
  UNKNOWN: { label: 'نامشخص', color: '#6e6e6e' },
  SUSPENDED: { label: 'نامشخص', color: '#6e6e6e' },
  DEBT_FREE: { label: 'تسویه ‌شده', color: '#1677cb' },
  ALREADY_PAID: { label: 'قبلا پرداخت شده', color: '#4ecb16' },
  OVER_BUDGET: { label: 'بیش از سقف برداشت', color: '#b916cb', actions: ['pay', 'cancel'] },
};

/** A status that isn't in the table is labelled "waiting for payment", but the bill can't be paid. */
export const statusOf = ({ status }: IssuedBillRecord): Status | undefined =>
  status ? (STATUS_MAP[status] ?? { ...WAITING, actions: undefined }) : undefined;

export const longDay = (date: ServerDate) => miladitoShamsi(date, 'dddd jD jMMMM jYYYY');

export const rowsOf = (bill: IssuedBillRecord) =>
  bill.details?.length
    ? bill.details
    : [
        { name: 'مهلت پرداخت', value: bill.deadline },
        { name: 'شماره سپرده', value: bill.paymentAuthorization?.accountNumber },
        { name: 'شناسه قبض', value: bill.billId },
        { name: 'شناسه پرداخت', value: bill.paymentId },
        { name: 'تاریخ استعلام', value: longDay(bill.createdDate) },
        { name: 'تاریخ پرداخت خودکار', value: bill.paid || bill.canceled ? undefined : longDay(bill.due) },
        { name: 'تاریخ پرداخت موفق', value: longDay(bill.paid) },
        { name: 'تاریخ لغو پرداخت', value: longDay(bill.canceled) },
      ];

/**
 * A bill that is issued while the pages are loading moves the last bill of one page to the next, so it would appear
 * twice.
 */
export const onceEach = (bills: readonly IssuedBillRecord[]) => [
  ...new Map(bills.map((bill) => [bill.id, bill])).values(),
];

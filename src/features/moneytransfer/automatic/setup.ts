import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { dayToEpoch, epochToDay } from '@/core/util/paymentDays';
import type { AutomaticTransferRequest } from '@/features/transactionhistory';
import type { AutoTransferRegisterParams, PaymentReason } from '../types';
import { TRANSFER_PERIODS } from './fields';

/**
 * The values of the form. Dates are Persian. The amount is a number if it was given, and a string of digits if it was
 * typed.
 */
export interface SetupValues {
  deposit: string;
  startDate: string;
  expiredDate: string;
  money: number | string;
  reasonDescription: PaymentReason | null;
  type: string;
  payId: string;
  periodValue: Pick<(typeof TRANSFER_PERIODS)[number], 'value' | 'period'>;
}

export const EMPTY = {
  deposit: '',
  startDate: '',
  expiredDate: '',
  money: '',
  reasonDescription: null,
  type: '',
  payId: '',
};

/** After a reload the customer reads this on Home, and the direct debits of bills have a list of the same name. */
const THE_LIST = '«لیست پرداخت خودکار» (نشان تقویم بالای صفحه‌ی «انتقال وجه»)';

/** No statement shows an order that hasn't run yet: only the list tells whether the bank has it. */
export const HOW_TO_CHECK = `لطفا قبل از تکرار، در ${THE_LIST} بررسی کنید که انتقال خودکار ثبت شده است یا نه.`;

export const HOW_TO_CHECK_CANCELLATION = `ممکن است انتقال خودکار لغو نشده باشد. لطفا در ${THE_LIST} بررسی کنید که هنوز در انتظار است یا نه.`;

export const HOW_TO_CHECK_SKIP = `ممکن است پرداخت دوره بعدی لغو شده باشد و با تکرار، یک دوره دیگر هم لغو شود. لطفا ابتدا تاریخ انتقال بعدی را در ${THE_LIST} بررسی کنید.`;

export const tellRegistered = () => showToast('موفقیت آمیز', 'انتقال خودکار ثبت شد.', 'info');

/** A payment that the customer has already allowed the bank to make again and again. */
export interface Authorization {
  paymentAuthorization?: { accountNumber?: string; expired?: number | string; maxAmount?: number } | null;
  nextPayment?: number | string | null;
  periodicity?: string;
  periodAmount?: number;
}

export const valuesOf = ({
  paymentAuthorization,
  nextPayment,
  periodicity,
  periodAmount,
}: Authorization = {}): SetupValues => ({
  ...EMPTY,
  deposit: paymentAuthorization?.accountNumber ?? '',
  startDate: epochToDay(nextPayment) ?? '',
  expiredDate: epochToDay(paymentAuthorization?.expired) ?? '',
  money: String(paymentAuthorization?.maxAmount ?? ''),
  periodValue:
    TRANSFER_PERIODS.find(({ value, period }) => value === periodicity && period === periodAmount) ??
    TRANSFER_PERIODS[0],
});

const termsOf = (values: SetupValues): AutomaticTransferRequest => ({
  amount: values.money,
  sourceAccountNumber: values.deposit,
  type: values.type.toUpperCase(),
  nextTransfer: dayToEpoch(values.startDate) ?? '',
  expirationDate: dayToEpoch(values.expiredDate) ?? '',
  periodAmount: values.periodValue.period,
  periodicity: values.periodValue.value,
  reasonDescription: values.reasonDescription?.id,
  payId: values.payId || undefined,
});

export const isOneTime = ({ type }: Pick<AutoTransferRegisterParams, 'type'>) => type === 'SCHEDULE_TRANSFER';

/** Schedules the transfer that was prepared on the final check. */
export function orderForDestination(
  values: SetupValues,
  { type, destination }: Pick<AutoTransferRegisterParams, 'type' | 'destination'>,
): AutomaticTransferRequest {
  const terms = termsOf(values);
  const oneTime = isOneTime({ type });
  return {
    ...terms,
    destination: destination.number,
    title: destination.title || destination.fullName,
    oneTime,
    nextTransfer: oneTime ? terms.expirationDate : terms.nextTransfer,
  };
}

/** Replaces the automatic transfer of a saved destination. */
export const orderForContact = (values: SetupValues, contactId: Id): AutomaticTransferRequest => ({
  ...termsOf(values),
  contactId,
});

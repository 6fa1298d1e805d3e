import type { Id } from '@/core/types/common';
import { dayToEpoch } from '@/core/util/paymentDays';
import type { AutomaticTransferRequest } from '@/features/transactionhistory';
import type { AutoTransferRegisterParams, PaymentReason } from '../types';
import type { TRANSFER_PERIODS } from './fields';

/** What the form holds. Days are Persian; the amount is a number if it was given, a text of digits if it was typed. */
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

/** For the transfer that was prepared on the final check. */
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

/** Takes the place of the automatic transfer that the saved destination has. */
export const orderForContact = (values: SetupValues, contactId: Id): AutomaticTransferRequest => ({
  ...termsOf(values),
  contactId,
});

import { useCallback, useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import type { BillPaymentParams } from '../types';
import { billPaymentValidator } from './identifiers';
import { inquire, type Identifiers } from './inquiry';

/** The fields of a bill and the inquiry about them. An edit discards the answer, even one that is still loading. */
export function useBillForm({ billType, billTypes }: BillPaymentParams) {
  const edited = (values: Identifiers) => ({
    values,
    validation: billPaymentValidator.valid(),
    question: undefined as Identifiers | undefined,
    isDirect: false,
  });

  const submitted = (values: Identifiers, isDirect: boolean) => {
    const validation = billPaymentValidator.validate({ ...values, type: billType.id, types: billTypes });
    // `question` is a new object each time, so that the inquiry is sent again even if the values haven't changed.
    return { values, validation, question: validation.isValid ? { ...values } : undefined, isDirect };
  };

  /** A number from a saved bill or a barcode is complete, so the inquiry starts at once if there is no other field. */
  const filled = (values: Identifiers) =>
    values.billId && billType.fields.length === 1 ? submitted(values, true) : edited(values);

  const [{ values, validation, question, isDirect }, setForm] = useState(() =>
    filled({ billId: billType.billId ?? '', paymentId: billType.paymentId ?? '' }),
  );

  const { data: bills, loading } = useLoad(
    useCallback(async () => question && inquire(billType, billTypes, question), [billType, billTypes, question]),
  );

  return {
    values,
    validation,
    isAsking: !!question && loading,
    isDirect,
    bills,
    edit: (changed: Partial<Identifiers>) => setForm((before) => edited({ ...before.values, ...changed })),
    fill: (billId: string, paymentId = '') => setForm(filled({ billId, paymentId })),
    submit: () => setForm((before) => submitted(before.values, false)),
  };
}

import { useState } from 'react';
import { useChange } from '@/core/hooks/useChange';
import { showToast } from '@/core/toast';
import { todayInShamsi } from '@/core/util/paymentDays';
import type { DefaultValues } from '../types';
import { EMPTY, valuesOf, type Authorization, type SetupValues } from './setup';
import { transferValidator } from './validators';

interface Options {
  defaultValues?: DefaultValues;
  /** Asks for one date instead of a start, an end and a period. */
  oneTime?: boolean;
  /** The initial values. */
  billInquiry?: Authorization;
}

/** The state of a `CustomerInfo`. It belongs to the page or sheet whose button sends the form. */
export function useSetupForm({ defaultValues = {}, oneTime = false, billInquiry }: Options = {}) {
  const [entered, setEntered] = useState(() => valuesOf(billInquiry));
  useChange(billInquiry, () => setEntered(valuesOf(billInquiry)));
  const [validation, setValidation] = useState(() => transferValidator.valid());

  const values: SetupValues = {
    ...entered,
    money: defaultValues.hasAmount || entered.money,
    deposit: defaultValues.hasSource || entered.deposit,
    reasonDescription: defaultValues.hasReasonDescription ?? entered.reasonDescription,
    type: defaultValues.hasTransferType || entered.type,
  };

  const hideMessages = () => setValidation(transferValidator.valid());

  const change = (changed: Partial<SetupValues>) => {
    setEntered((before) => ({ ...before, ...changed }));
    hideMessages();
  };

  return {
    defaultValues,
    oneTime,
    values,
    validation,
    hideMessages,
    change,
    clear: () => change(EMPTY),

    /** Returns the values if they are valid. Otherwise it shows the errors. */
    check: () => {
      const checked = oneTime ? { ...values, startDate: todayInShamsi() } : values;
      const result = transferValidator.validate(checked);
      setValidation(result);
      if (result.isValid) return checked;
      // The form is longer than a phone's screen, so the field with the error may be out of view.
      const faults = Object.values(result).flatMap((field) => (typeof field === 'object' && field.message) || []);
      showToast('خطا', faults[0]);
      return undefined;
    },
  };
}

export type SetupForm = ReturnType<typeof useSetupForm>;

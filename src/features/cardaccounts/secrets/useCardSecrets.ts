import { useState } from 'react';
import { FormValidatorUtil, type FieldValidation, type Rule } from '@/core/util/FormValidatorUtil';
import type { CardProof } from '../types';
import type { SecretField } from './validators';

type ByField<Value> = Partial<Record<SecretField, Value>>;

/** The bank may send the month and the year as numbers. */
type Expiry = { month?: string | number; year?: string | number };

/**
 * What the customer types to prove that they hold a card. The expiry comes from the card's record until it is edited.
 * Pass `forget` to the sheet's `onDismiss`.
 */
export function useCardSecrets(rules: readonly Rule<SecretField>[], expiry: Expiry = {}) {
  const [typed, setTyped] = useState<ByField<string>>({});
  const [faults, setFaults] = useState<ByField<FieldValidation>>({});
  const [month, year] = [String(expiry.month ?? ''), String(expiry.year ?? '')];
  const values = { ccv2: '', password: '', pan: '', month, year, ...typed };

  const change = (name: SecretField, text: string) => {
    setTyped((before) => ({ ...before, [name]: text.replace(/\D/g, '') }));
    setFaults((before) => ({ ...before, [name]: undefined }));
  };

  const expDate = values.year.padStart(2, '0') + values.month.padStart(2, '0');
  const proof = { cvv2: values.ccv2, expDate, pin: values.password };

  return {
    pan: values.pan,
    /** The values typed so far, not validated. */
    proof,
    /** The props for a `CommonInput`. */
    field: (name: SecretField) => ({
      value: values[name],
      onChangeText: (text: string) => change(name, text),
      validation: faults[name],
    }),
    /** Returns the typed values if they are valid. Otherwise returns undefined, and the fields show what is wrong. */
    check(): CardProof | undefined {
      const { isValid, ...found } = new FormValidatorUtil(rules).validate(values);
      setFaults(found);
      return isValid ? proof : undefined;
    },
    forget() {
      setTyped((before) => ({ ...before, ccv2: '', password: '' }));
      setFaults({});
    },
  };
}

export type CardSecrets = ReturnType<typeof useCardSecrets>;

import { useState } from 'react';
import { cardTransferValidator, expDateOf, keptOf, type CardField } from './cardFields';

interface Expiry {
  expireMonth?: string | number | null;
  expireYear?: string | number | null;
}

export type CardSecretsState = ReturnType<typeof useCardSecrets>;

/** The state behind `CardSecrets`. It lives in the calling component only: never in the store or a route. */
export function useCardSecrets({ expireMonth, expireYear }: Expiry = {}) {
  const blank = { ccv2: '', month: String(expireMonth ?? ''), year: String(expireYear ?? ''), password: '' };
  const [values, setValues] = useState<Record<CardField, string>>(blank);
  const [isChecked, setIsChecked] = useState(false);
  const validation = cardTransferValidator.validate(values);

  return {
    values,
    cvv2: values.ccv2,
    expDate: expDateOf(values.year, values.month),
    pin: values.password,
    /** CVV2 and expiry are filled in, which is what the bank needs to send a dynamic PIN. */
    isCardFilled: !!(values.ccv2 && values.month && values.year),
    /** Without faults until `check` has been called; then it follows the typing. */
    validations: isChecked ? validation : cardTransferValidator.valid(),

    change: (field: CardField, text: string) => setValues((before) => ({ ...before, [field]: keptOf(field, text) })),

    /** Shows what is wrong under the fields, and tells whether nothing is. */
    check: ({ hasPin = true } = {}) => {
      setIsChecked(true);
      return hasPin ? validation.isValid : !(['ccv2', 'month', 'year'] as const).some((at) => validation[at].isInvalid);
    },

    /** For a form that stays mounted after its success or after its sheet has closed. */
    forget: () => {
      setValues(blank);
      setIsChecked(false);
    },
  };
}

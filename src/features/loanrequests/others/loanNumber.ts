import { persianNumberToEnglish } from '@/core/util/digits';
import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';

const LOAN_ID_LENGTH = 13;
const IBAN_LENGTH = 26;

type Field = 'loan' | 'source';

/** How a form identifies a loan: by its number or by its IBAN. */
export interface LoanNumberRule {
  /** The field's new text after a change. */
  typed: (text: string, before: string) => string;
  validator: FormValidatorUtil<Field>;
  loanIdIn: (text: string) => string;
}

export const BY_NUMBER: LoanNumberRule = {
  typed: (text) => persianNumberToEnglish(text).replace(/\D/g, '').slice(0, LOAN_ID_LENGTH),
  validator: new FormValidatorUtil([required('loan', 'شماره تسهیلات'), required('source', 'مبدا')]),
  loanIdIn: (text) => text,
};

export const BY_IBAN: LoanNumberRule = {
  typed: (text, before) => {
    // "IR" is added automatically. If the customer types these letters too, they aren't repeated.
    const iban = text && `IR${persianNumberToEnglish(text).replace(/^[ir]+/i, '')}`;
    // One character too many is ignored. A pasted text that is too long isn't cut, since it could then name another
    // loan; the validator refuses it.
    return iban.length > IBAN_LENGTH && iban.length === before.length + 1 ? before : iban;
  },
  validator: new FormValidatorUtil([
    required('loan', 'شماره شبا'),
    {
      field: 'loan',
      label: 'شماره شبا',
      method: (iban) => /^IR\d{24}$/i.test(iban),
      validWhen: true,
      message: 'اشتباه است',
    },
    required('source', 'مبدا'),
  ]),
  loanIdIn: (iban) => iban.slice(-LOAN_ID_LENGTH),
};

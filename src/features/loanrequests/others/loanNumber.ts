import { persianNumberToEnglish } from '@/core/util/digits';
import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';

const LOAN_ID_LENGTH = 13;
const IBAN_LENGTH = 26;

type Field = 'loan' | 'source';

/** How the customer names a loan. */
export interface LoanNumberRule {
  /** What the field holds after a change. */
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
    // Whoever types the letters too finds the prefix there after the first.
    const iban = text && `IR${persianNumberToEnglish(text).replace(/^[ir]+/i, '')}`;
    // A key too many is ignored. A paste that is too long stays whole and is refused: cut, it would name another loan.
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

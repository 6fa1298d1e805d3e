import { persianNumberToEnglish } from '@/core/util/digits';
import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';
import { withoutExtraKey } from '@/core/util/withoutExtraKey';

const LOAN_ID_LENGTH = 13;
const IBAN_LENGTH = 26;

type Field = 'loan' | 'source';

/** How a form identifies a loan: by its number or by its IBAN. */
export interface LoanNumberRule {
  maxLength?: number;
  /** The field's new text after a change. */
  typed: (text: string, before: string) => string;
  validator: FormValidatorUtil<Field>;
  loanIdIn: (text: string) => string;
}

export const BY_NUMBER: LoanNumberRule = {
  maxLength: LOAN_ID_LENGTH,
  typed: (text) => text,
  validator: new FormValidatorUtil([required('loan', 'شماره تسهیلات'), required('source', 'مبدا')]),
  loanIdIn: (text) => text,
};

export const BY_IBAN: LoanNumberRule = {
  typed: (text, before) => {
    // "IR" is added automatically. If the customer types these letters too, they aren't repeated.
    const code = persianNumberToEnglish(text).replace(/[^a-z0-9]/gi, '');
    return withoutExtraKey(text && `IR${code.replace(/^[ir]+/i, '')}`, before, IBAN_LENGTH);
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

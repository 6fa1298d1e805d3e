import type { Deposit } from '@/core/types/deposit';
import { FormValidatorUtil, required, type FieldValidation, type Rule } from '@/core/util/FormValidatorUtil';
import { getMoney } from '@/core/util/money';
import type { DepositData } from '../types';
import type { ProfitDay } from './days';

/** Long-term, short-term, interest-free. */
const ACCOUNT_TYPES = {
  BOLAND_MODAT: 'BOLAND_MODAT',
  KOOTAH_MODDAT: 'KOOTAH_MODDAT',
  GHARZOLHASANEH: 'GHARZOLHASANEH',
} as const;

/** The fields' names don't tell which deposit pays. */
export interface Terms {
  /** Pays the initial amount and the fee. */
  depositOfType?: Deposit;
  /** Receives the profit, and pays no fee. */
  depositFeeOfType?: Deposit;
  dayOfMonth?: ProfitDay;
  initialAmountField: number;
}

type Picked = Exclude<keyof Terms, 'initialAmountField'>;
export type TermsValidation = { isValid: boolean } & Partial<Record<Picked, FieldValidation>>;

const feeDeposit: Rule<Picked> = {
  field: 'depositOfType',
  label: 'شماره سپرده کارمزد',
  method: (deposit, { wageField, initialAmountField }: Terms & { wageField: number }) =>
    deposit !== '' || (wageField <= 0 && initialAmountField <= 0),
  validWhen: true,
  message: 'الزامی است.',
};
const profitDeposit = required('depositFeeOfType', 'شماره سپرده');
const profitDay = required('dayOfMonth', 'انتخاب روز');

const VALIDATOR_LONG_TERM = new FormValidatorUtil([feeDeposit, profitDeposit, profitDay]);
const VALIDATOR_SHORT_TERM = new FormValidatorUtil([feeDeposit, profitDay]);
const VALIDATOR_BORROWING = new FormValidatorUtil([feeDeposit]);

const VALIDATORS = new Map<string | undefined, FormValidatorUtil<Picked>>([
  [ACCOUNT_TYPES.BOLAND_MODAT, VALIDATOR_LONG_TERM],
  [ACCOUNT_TYPES.KOOTAH_MODDAT, VALIDATOR_SHORT_TERM],
  [ACCOUNT_TYPES.GHARZOLHASANEH, VALIDATOR_BORROWING],
]);

/** A product of an unknown type is checked only by the bank. */
export const validateTerms = ({ accountType, wage = 0 }: DepositData, terms: Terms): TermsValidation =>
  VALIDATORS.get(accountType)?.validate({
    // Undefined, but present: the validator would skip the rule of a field that is missing.
    depositOfType: undefined,
    ...terms,
    wageField: wage,
  }) ?? { isValid: true };

export const isInterestFree = ({ accountType }: DepositData) => accountType === ACCOUNT_TYPES.GHARZOLHASANEH;

/** Which fields the form of a product has. */
export const fieldsOf = (product: DepositData) => ({
  source: product.wage !== 0 || product.initialAmount !== 0,
  amount: product.initialAmount !== 0,
  profitDeposit: !isInterestFree(product) && product.accountType !== ACCOUNT_TYPES.KOOTAH_MODDAT,
  profitDay: !isInterestFree(product),
});

/** The label and description of the field for the paying deposit, which say what will be withdrawn. */
export function sourceTexts({ wage, initialAmount }: DepositData) {
  const fee = wage ? ` در نظر داشته باشید که مبلغ ${getMoney(wage)} ریال کارمزد از سپرده منتخب شما کسر خواهد شد.` : '';
  return wage === 0 || initialAmount !== 0
    ? {
        label: 'انتخاب سپرده (بابت مبلغ اولیه)',
        description: `جهت برداشت مبلغ اولیه، سپرده مورد نظر خود را انتخاب نمایید.${fee}`,
      }
    : { label: 'انتخاب سپرده (بابت مبلغ کارمزد)', description: fee };
}

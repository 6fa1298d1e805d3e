import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';

/** Buying units, and redeeming them. */
export type OrderKind = 'issue' | 'revoke';

/** A purchase has to exceed the price of one unit by this many rials. */
const MARGIN = 10_000;

const UNITS = 'تعداد گواهی ابطالی';

interface Purchase {
  /** Rials, in digits. */
  amount: string;
  source: string | undefined;
  purchaseNav: number | null | undefined;
}

interface Redemption {
  fundUnit: string;
  issuedFundUnit: number | null | undefined;
}

const validators = new FormValidatorUtil([
  required('amount', 'مبلغ'),
  required('source', 'مبدا'),
  {
    field: 'amount',
    label: 'مبلغ',
    method: (amount, { purchaseNav }: Purchase) => Number(amount) >= Number(purchaseNav ?? 0) + MARGIN,
    validWhen: true,
    message: 'وارد شده باید بزرگتر از قیمت صدور باشد. ',
  },
]);

const validatorsRevoke = new FormValidatorUtil([
  required('fundUnit', UNITS),
  {
    field: 'fundUnit',
    label: UNITS,
    method: (units, { issuedFundUnit }: Redemption) => Number(units) <= Number(issuedFundUnit ?? 0),
    validWhen: true,
    message: 'بیشتر از تعداد سهم خریداری شده است.',
  },
]);

export const checkValidationIssue = (form: Purchase) => validators.validate(form);
export const checkValidationRevoke = (form: Redemption) => validatorsRevoke.validate(form);

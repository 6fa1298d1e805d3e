import { FormValidatorUtil, type Rule } from '@/core/util/FormValidatorUtil';
import { isNationalCodeValid } from '@/core/util/nationalCode';
import { isAbove } from '../amounts';
import {
  AMOUNT_FIELD,
  CUSTOMER_TYPE_FIELD,
  DESCRIPTION_FIELD,
  DUE_DATE_FIELD,
  LEGAL_ENTITY,
  NATIONAL_CODE_FIELD,
  ORDINARY_CHEQUE,
  PERSON,
  REASON_FIELD,
  RECEIVER_NAME,
  REQUIRED,
  SHEBA_FIELD,
  type CustomerType,
} from '../constants';
import type { ChequeSetting, InquiredCheque, IssueBody, TransferBody } from '../records';

export interface Reason {
  id: string;
  title: string;
}

/**
 * The values of the forms for issuing and for transferring a cheque. A transfer leaves the date and the amount empty.
 */
export interface ChequeValues {
  customerType?: CustomerType;
  nationalCode: string;
  receiverName: string;
  shahabId: string;
  /** "1405/01/05" */
  dueDate: string;
  /** Digits. */
  amount: string;
  reason?: Reason;
  sheba: string;
  description: string;
}

export const EMPTY_FORM: ChequeValues = {
  nationalCode: '',
  receiverName: '',
  shahabId: '',
  dueDate: '',
  amount: '',
  sheba: '',
  description: '',
};

export const reasonsOf = ({ chequeReasons }: ChequeSetting): Reason[] =>
  Object.entries(chequeReasons ?? {}).map(([id, title]) => ({ id, title }));

/** A company's national id has eleven digits and no check digit. */
export const isReceiverId = (idCode: string, type?: CustomerType['id']) =>
  type === PERSON ? isNationalCodeValid(idCode) : /^[0-9]{11}$/.test(idCode);

const stateOf = (values: ChequeValues, needsReason: boolean) => ({
  ...values,
  customerType: values.customerType?.id,
  amount: Number(values.amount),
  reason: values.reason?.id,
  description: values.description.trim(),
  needsReason,
});

type State = ReturnType<typeof stateOf>;

const SHARED_RULES = [
  { field: CUSTOMER_TYPE_FIELD, ...REQUIRED },
  { field: NATIONAL_CODE_FIELD, ...REQUIRED },
  {
    field: NATIONAL_CODE_FIELD,
    method: (idCode: string, { customerType }: State) => isReceiverId(idCode, customerType),
    validWhen: true,
    label: 'کدملی',
    message: 'نادرست است',
  },
  {
    field: REASON_FIELD,
    method: (reason: string, { needsReason }: State) => reason !== '' || !needsReason,
    validWhen: true,
    label: 'موضوع پرداخت(بابت)',
    message: 'الزامی است.',
  },
  {
    field: SHEBA_FIELD,
    method: (sheba: string) => /^(IR[0-9]{24})?$/.test(sheba.toUpperCase()),
    validWhen: true,
    label: 'شماره شبا',
    message: 'اشتباه است',
  },
  { field: DESCRIPTION_FIELD, ...REQUIRED },
] as const satisfies readonly Rule[];

const chequeTransferValidator = new FormValidatorUtil(SHARED_RULES);

const chequeIssueValidator = new FormValidatorUtil([
  ...SHARED_RULES,
  { field: RECEIVER_NAME, ...REQUIRED, label: 'نام گیرنده' },
  { field: DUE_DATE_FIELD, ...REQUIRED },
  { field: AMOUNT_FIELD, ...REQUIRED },
]);

export const transferNeedsReason = ({ data, setting }: InquiredCheque) =>
  isAbove(data.amount, setting.minAmountForChequeReason);

export const validateTransfer = (values: ChequeValues, cheque: InquiredCheque) =>
  chequeTransferValidator.validate(stateOf(values, transferNeedsReason(cheque)));

export function validateIssue(values: ChequeValues, { setting }: InquiredCheque) {
  const threshold =
    values.customerType?.id === PERSON ? setting.minAmountForChequeReason : setting.legalEntityAmountForChequeReason;
  return chequeIssueValidator.validate(stateOf(values, isAbove(values.amount, threshold)));
}

const handover = (values: ChequeValues, sayadId: string, carriesReason: boolean): TransferBody => ({
  description: values.description,
  reason: carriesReason ? (values.reason?.id ?? null) : null,
  receivers: [
    {
      idCode: values.nationalCode,
      idType: values.customerType?.id,
      name: values.receiverName,
      shahabId: values.shahabId,
    },
  ],
  sayadId,
  toIban: values.sheba.toUpperCase() || null,
});

export const transferBody = (values: ChequeValues, cheque: InquiredCheque) =>
  handover(values, cheque.chequeData.title, transferNeedsReason(cheque));

export function issueBody(values: ChequeValues, { data, chequeData, setting }: InquiredCheque): IssueBody {
  const carriesReason =
    isAbove(values.amount, setting.minAmountForChequeReason) ||
    (values.customerType?.id === LEGAL_ENTITY && isAbove(values.amount, setting.legalEntityAmountForChequeReason));
  return {
    amount: Number(values.amount),
    bankCode: data.bankCode,
    branchCode: data.branchCode,
    chequeType: ORDINARY_CHEQUE.id,
    dueDate: values.dueDate.replaceAll('/', ''),
    serialNo: data.serialNo,
    seriesNo: data.seriesNo,
    ...handover(values, chequeData.title, carriesReason),
  };
}

import type { Id } from '@/core/types/common';
import { getMoney } from '@/core/util/money';
import { operatorName } from '@/core/util/operatorName';
import { PAYMENT_TYPE, SIM_CARD_TYPE } from '../constants';
import type { PayingDeposit, PaymentPayload, PaymentRow, ReceiptPayload, Rials } from '../types';

interface Choice<Value> {
  id: Value;
  title?: string;
}

interface Payment {
  deposit: PayingDeposit;
  amount: Rials;
}

interface Purchase extends Payment {
  phoneNumber: string;
  /** The operator's code. */
  operator: string;
}

const PAID_FROM = 'پرداخت از';
const INSTALMENT = 'پرداخت قسط';
const [, CREDIT_SIM] = SIM_CARD_TYPE;

/** A row without a description is hidden. */
const row = (label: string, description?: string): PaymentRow => ({ key: label, label, description });

const depositRow = (label: string, deposit?: PayingDeposit | null): PaymentRow => ({
  ...row(label, deposit?.accountNumber),
  deposit: deposit ? { accountNumber: deposit.accountNumber, title: deposit.title, bank: deposit.bank } : undefined,
});

const moneyRow = (label: string, amount?: Rials | null) =>
  row(label, amount || amount === 0 ? `${getMoney(amount)} ریال` : undefined);

const phoneHeader = ({ phoneNumber, operator }: Purchase) => ({
  title: phoneNumber,
  subTitle: operatorName(operator),
  operator,
});

const purchaseOf = ({ deposit, amount, phoneNumber, operator }: Purchase, chargeType?: string) => ({
  account: deposit.accountNumber,
  amount,
  cellNumber: phoneNumber,
  // The record of a past top-up can also have null here, or an empty text.
  chargeType: chargeType || undefined,
  operatorCode: operator,
});

export const topUpPayload = (topUp: Purchase & { chargeType: Choice<string | undefined> }): ReceiptPayload => ({
  paymentType: PAYMENT_TYPE.CHARGE,
  order: purchaseOf(topUp, topUp.chargeType.id),
  screenTitle: 'شارژ سیم کارت',
  amount: topUp.amount,
  paymentData: phoneHeader(topUp),
  data: [
    depositRow(PAID_FROM, topUp.deposit),
    row('نوع شارژ', topUp.chargeType.title),
    row('نوع سیم کارت', CREDIT_SIM.title),
  ],
});

/** `amount` is the price with tax. */
export const packagePayload = (order: Purchase & { simType: Choice<string>; package: Choice<Id> }): ReceiptPayload => ({
  paymentType: PAYMENT_TYPE.PACKAGE_CHARGE,
  order: { ...purchaseOf(order, order.simType.id), packageId: order.package.id },
  screenTitle: 'خرید بسته',
  amount: order.amount,
  paymentData: phoneHeader(order),
  data: [
    depositRow(PAID_FROM, order.deposit),
    row('نوع سیم‌کارت', order.simType.title),
    row('اپراتور', operatorName(order.operator)),
    row('نوع بسته', order.package.title),
  ],
});

interface Bill extends Payment {
  /** What the customer entered: the bill id or a telephone number. */
  identifier: string;
  kind: { title: string; icon?: string };
  billId: string;
  paymentId: string;
  isMidTerm?: boolean;
}

/** The details of a bill, shown before a deposit is chosen. */
export const billSummary = ({ kind, isMidTerm, ...bill }: Omit<Bill, 'deposit'>) => ({
  labelSection: 1.4,
  amount: bill.amount,
  paymentData: { title: bill.identifier, subTitle: kind.title, icon: kind.icon },
  data: [
    row('نوع قبض', isMidTerm ? `${kind.title} - میان دوره` : kind.title),
    row('شناسه قبض', bill.billId),
    row('شناسه پرداخت', bill.paymentId),
  ],
});

export function billPayload(bill: Bill): ReceiptPayload {
  const summary = billSummary(bill);
  return {
    ...summary,
    paymentType: PAYMENT_TYPE.BILL,
    order: {
      account: bill.deposit.accountNumber,
      amount: bill.amount,
      phoneNumber: bill.identifier,
      billId: bill.billId,
      paymentId: bill.paymentId,
    },
    screenTitle: 'پرداخت قبض',
    directDebit: bill.isMidTerm ?? false,
    data: [...summary.data, depositRow(PAID_FROM, bill.deposit)],
  };
}

interface Opening {
  offer: Required<Choice<Id>>;
  /** The deposit that pays the fee and the initial amount. */
  deposit?: PayingDeposit | null;
  amount?: Rials;
  haveAmount: boolean;
  interestDeposit?: PayingDeposit | null;
  interestDay?: Choice<number | string> | null;
  fee?: Rials | null;
  group?: Choice<number | string> | null;
  signers: { signSerial: Id }[];
}

const accountOf = (deposit?: PayingDeposit | null) => deposit?.accountNumber ?? null;

export const openDepositPayload = ({ offer, haveAmount, signers, ...opening }: Opening): PaymentPayload => ({
  paymentType: PAYMENT_TYPE.OPEN_DEPOSIT,
  order: {
    accountNumberToChargeFees: accountOf(opening.deposit),
    accountNumberToWithdrawInitialDepositAmount: haveAmount ? accountOf(opening.deposit) : null,
    accountNumberToDepositInterest: accountOf(opening.interestDeposit),
    accountOpeningOfferId: offer.id,
    initialDepositAmount: haveAmount ? (opening.amount ?? null) : null,
    interestPayingDayOfMonth: opening.interestDay?.id ?? null,
    signers: [{ signSerial: signers[0]?.signSerial }],
    ...(opening.group?.id ? { depositGroup: opening.group.id } : {}),
  },
  screenTitle: `افتتاح ${offer.title}`,
  labelSection: 1.5,
  amount: haveAmount ? opening.amount : undefined,
  paymentData: { title: offer.title, subTitle: 'مبلغ اولیه' },
  data: [
    depositRow('سپرده برداشت مبلغ اولیه', opening.deposit),
    depositRow('سپرده واریز سود', opening.interestDeposit),
    row('روز واریز سود', opening.interestDay?.title),
    moneyRow('مبلغ کارمزد', opening.fee),
    row('کد سازمان یا گروه', opening.group?.title),
  ],
});

interface Instalment extends Omit<Payment, 'amount'> {
  loanId: Id;
  /** Undefined if the bank hasn't sent it. */
  amount: Rials | undefined;
  /** The most that can be paid. */
  payableAmount?: Rials | null;
}

const instalmentPayload = ({ deposit, loanId, amount, payableAmount }: Instalment) => ({
  paymentType: PAYMENT_TYPE.LOAN_PAYMENT,
  order: { fromAccount: deposit.accountNumber, loanId },
  screenTitle: INSTALMENT,
  labelSection: 1.4,
  amount,
  detail: { amount, payableAmount },
});

interface OwnInstalment extends Instalment {
  contractType?: string;
  remainingAmount?: Rials | null;
  collectedCount?: number | string;
  dueAmount?: Rials | null;
  /** Offers to pay another amount than that of the instalment. */
  showMoreDetail: boolean;
}

export const ownLoanPayload = (loan: OwnInstalment): ReceiptPayload => ({
  ...instalmentPayload(loan),
  showMoreDetail: loan.showMoreDetail,
  paymentData: { title: loan.contractType },
  data: [
    depositRow(PAID_FROM, loan.deposit),
    moneyRow('مانده تسهیلات', Number(loan.remainingAmount) ? loan.remainingAmount : undefined),
    row('اقساط وصول شده', loan.collectedCount?.toString()),
    moneyRow('مبلغ سر رسید شده', loan.dueAmount),
  ],
});

/** `dueDate` is a Persian date, formatted to be shown. */
export const thirdPartyLoanPayload = (loan: Instalment & { borrower?: string; dueDate?: string }): ReceiptPayload => ({
  ...instalmentPayload(loan),
  showMoreDetail: true,
  customSwitch: true,
  paymentData: { title: INSTALMENT, subTitle: INSTALMENT },
  data: [
    depositRow(PAID_FROM, loan.deposit),
    row('نام و نام خانوادگی', loan.borrower),
    row('تاریخ سر رسید قسط', loan.dueDate),
  ],
});

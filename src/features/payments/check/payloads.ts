import type { Id } from '@/core/types/common';
import { getMoney } from '@/core/util/money';
import { operatorName } from '@/core/util/operatorName';
import { PAYMENT_TYPE, SIM_CARD_TYPE } from '../constants';
import type { PayingDeposit, PaymentPayload, PaymentRow, Rials } from '../types';

// The order of the rows must not change: `orders.ts` reads them by position.

interface Choice<Value> {
  id: Value;
  /** Without a title the row is hidden, but its value is still sent. */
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

const row = (number: number, label: string, description?: string, value: PaymentRow['value'] = description) => ({
  key: `data_${number}`,
  label,
  description,
  value,
});

const depositRow = (number: number, label: string, deposit?: PayingDeposit | null): PaymentRow => ({
  ...row(number, label, deposit?.accountNumber),
  deposit: deposit ? { accountNumber: deposit.accountNumber, title: deposit.title, bank: deposit.bank } : undefined,
});

const moneyRow = (number: number, label: string, amount?: Rials | null) =>
  row(number, label, amount || amount === 0 ? `${getMoney(amount)} ریال` : undefined, amount);

const phoneHeader = ({ phoneNumber, operator }: Purchase) => ({
  title: phoneNumber,
  subTitle: operatorName(operator),
  operator,
});

export const topUpPayload = (topUp: Purchase & { chargeType: Choice<string | undefined> }): PaymentPayload => ({
  paymentType: PAYMENT_TYPE.CHARGE,
  screenTitle: 'شارژ سیم کارت',
  amount: topUp.amount,
  paymentData: phoneHeader(topUp),
  data: [
    depositRow(3, PAID_FROM, topUp.deposit),
    row(1, 'نوع شارژ', topUp.chargeType.title, topUp.chargeType.id),
    row(2, 'نوع سیم کارت', CREDIT_SIM.title, CREDIT_SIM.value),
  ],
});

/** `amount` is the price with tax. */
export const packagePayload = (order: Purchase & { simType: Choice<string>; package: Choice<Id> }): PaymentPayload => ({
  paymentType: PAYMENT_TYPE.PACKAGE_CHARGE,
  screenTitle: 'خرید بسته',
  amount: order.amount,
  id: order.package.id,
  paymentData: phoneHeader(order),
  data: [
    depositRow(3, PAID_FROM, order.deposit),
    row(1, 'نوع سیم‌کارت', order.simType.title, order.simType.id),
    row(2, 'اپراتور', operatorName(order.operator)),
    row(4, 'نوع بسته', order.package.title, order.package.id),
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
    row(1, 'نوع قبض', isMidTerm ? `${kind.title} - میان دوره` : kind.title, kind.title),
    row(2, 'شناسه قبض', bill.billId),
    row(3, 'شناسه پرداخت', bill.paymentId),
  ],
});

export function billPayload(bill: Bill): PaymentPayload {
  const summary = billSummary(bill);
  return {
    ...summary,
    paymentType: PAYMENT_TYPE.BILL,
    screenTitle: 'پرداخت قبض',
    directDebit: bill.isMidTerm ?? false,
    data: [...summary.data, depositRow(4, PAID_FROM, bill.deposit)],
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

export const openDepositPayload = ({ offer, haveAmount, signers, ...opening }: Opening): PaymentPayload => ({
  paymentType: PAYMENT_TYPE.OPEN_DEPOSIT,
  screenTitle: `افتتاح ${offer.title}`,
  labelSection: 1.5,
  amount: haveAmount ? opening.amount : undefined,
  id: offer.id,
  haveAmount,
  signers,
  paymentData: { title: offer.title, subTitle: 'مبلغ اولیه' },
  data: [
    depositRow(1, 'سپرده برداشت مبلغ اولیه', opening.deposit),
    depositRow(2, 'سپرده واریز سود', opening.interestDeposit),
    row(3, 'روز واریز سود', opening.interestDay?.title, opening.interestDay?.id),
    moneyRow(4, 'مبلغ کارمزد', opening.fee),
    row(5, 'کد سازمان یا گروه', opening.group?.title, opening.group?.id),
  ],
});

interface Instalment extends Omit<Payment, 'amount'> {
  loanId: Id;
  /** Undefined if the bank hasn't sent it. */
  amount: Rials | undefined;
  /** The most that can be paid. */
  payableAmount?: Rials | null;
}

const instalmentPayload = ({ amount, payableAmount }: Instalment) => ({
  paymentType: PAYMENT_TYPE.LOAN_PAYMENT,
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

export const ownLoanPayload = (loan: OwnInstalment): PaymentPayload => ({
  ...instalmentPayload(loan),
  showMoreDetail: loan.showMoreDetail,
  paymentData: { title: loan.contractType },
  data: [
    depositRow(1, PAID_FROM, loan.deposit),
    moneyRow(2, 'مانده تسهیلات', Number(loan.remainingAmount) ? loan.remainingAmount : undefined),
    row(3, 'اقساط وصول شده', loan.collectedCount?.toString()),
    row(4, 'تسهیلات', undefined, loan.loanId),
    moneyRow(5, 'مبلغ سر رسید شده', loan.dueAmount),
  ],
});

/** `dueDate` is a Persian date, formatted to be shown. */
export const thirdPartyLoanPayload = (loan: Instalment & { borrower?: string; dueDate?: string }): PaymentPayload => ({
  ...instalmentPayload(loan),
  showMoreDetail: true,
  customSwitch: true,
  paymentData: { title: INSTALMENT, subTitle: INSTALMENT },
  data: [
    depositRow(1, PAID_FROM, loan.deposit),
    row(2, 'نام و نام خانوادگی', loan.borrower),
    row(3, 'تاریخ سر رسید قسط', loan.dueDate),
    row(4, 'تسهیلات', undefined, loan.loanId),
  ],
});

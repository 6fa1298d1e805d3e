/*
 * Derives what is shown and paid for a loan from the bank's record, and keeps no state. `isGiven`
 * decides whether a figure counts, and `withPenalty` builds two sums on it: one instalment plus
 * the penalty, and the matured debt plus the penalty. `detailsOf` turns the record into labelled
 * rows, in which a missing figure becomes an undefined value. `paymentOf` takes its sums from the
 * same functions, so the due amount in the payload equals the one in the rows.
 */
import { KEY_COLORS } from '@/core/constants/tagColors';
import type { Deposit } from '@/core/types/deposit';
import { miladitoShamsi, type ServerDate } from '@/core/util/dates';
import { getMoney } from '@/core/util/money';
import { ownLoanPayload } from '@/features/payments';
import type { Figure, Loan } from '../loanTypes';

export const SETTLEMENT_TYPE = {
  CANT_SETTLEMENT: 'CANT_SETTLEMENT',
  READY_FOR_SETTLEMENT: 'READY_FOR_SETTLEMENT',
  REQUEST_SENT: 'REQUEST_SENT',
} as const;

const GUARANTOR = '002';
/**
 * Serves both as a key of the tags below and as the test in `isSettled`, so the tag and the check
 * stay in step.
 */
const SETTLED = 4;

/** The tag of a loan, by its status code. A loan without arrears has code 0, and no tag. */
const LoanStatusCodeName: Partial<Record<number, { name: string; color: string }>> = {
  1: { name: 'سررسید گذشته', color: KEY_COLORS.red },
  2: { name: 'مشکلوک الوصول', color: KEY_COLORS.red },
  3: { name: 'دین حال', color: KEY_COLORS.gray },
  [SETTLED]: { name: 'تسویه', color: KEY_COLORS.green },
  5: { name: 'مصالبات معوق', color: KEY_COLORS.red },
  6: { name: 'سررسید گذشته', color: KEY_COLORS.red },
  7: { name: 'امهال - در سررسید گذشته', color: KEY_COLORS.red },
  8: { name: 'خرید کالا', color: KEY_COLORS.gray },
  9: { name: 'افتتاح حساب', color: KEY_COLORS.cyan },
};

/**
 * Zero counts as a figure, both as 0 and as "0", but null, undefined and an empty string don't. A
 * plain truthiness test would drop a numeric 0.
 */
const isGiven = (figure?: Figure): figure is string | number => !!figure || figure === 0;
/** Undefined without an instalment: the penalty alone would be a wrong sum. */
const withPenalty = (instalment?: Figure, penalty?: Figure) =>
  isGiven(instalment) ? Number(instalment) + Number(penalty ?? 0) : undefined;
/**
 * A missing amount stays undefined instead of becoming a text, because the currency's name alone
 * would make the row look filled.
 */
const rials = (amount?: Figure) => (isGiven(amount) ? `${getMoney(amount)} ریال` : undefined);
const day = (date: ServerDate) => miladitoShamsi(date, 'jYYYY/jM/jD');

/**
 * The code is compared as text with its leading zeros, so "02" doesn't count.
 */
export const isGuaranteed = ({ customerRelationCode }: Loan) => customerRelationCode === GUARANTOR;
export const isSettled = ({ loanDetail }: Loan) => loanDetail?.loanStatusCode === SETTLED;
/**
 * An empty description falls back to the general word too, which `??` wouldn't do.
 */
export const titleOf = ({ loanDetail }: Loan) => loanDetail?.contractTypeDesc || 'تسهیلات';
export const statusOf = ({ loanDetail }: Loan) => LoanStatusCodeName[loanDetail?.loanStatusCode ?? 0];

/** What the bank charges if the customer enters no amount. */
export const amountToPay = ({ loanDetail }: Loan) =>
  withPenalty(loanDetail?.installmentAmount, loanDetail?.penaltyAmount);

/**
 * Differs from `amountToPay` in the instalment it starts from. With 15,000,000 matured, 5,000,000
 * per instalment and a penalty of 250,000, this gives 15,250,000 and `amountToPay` gives
 * 5,250,000.
 */
const maturedDebt = ({ loanDetail }: Loan) =>
  withPenalty(loanDetail?.currentInstallmentAmount, loanDetail?.penaltyAmount);

/** Rows without a value aren't shown. */
export function detailsOf(loan: Loan) {
  const detail = loan.loanDetail ?? {};
  const { totalInstallmentsNo: total, currentInstalledNo: collected } = detail;
  // Both counts are needed, as one alone would give NaN or a misleading number. With 12 in total
  // and 12 collected the result is 0, which still becomes the text "0" below.
  const remaining = isGiven(total) && isGiven(collected) ? Number(total) - Number(collected) : undefined;
  return [
    { name: 'شماره تسهیلات', value: loan.loanId?.toString(), icon: 'Branch' },
    { name: 'نام صاحب تسهیلات', value: detail.customerName, icon: 'Profile' },
    { name: 'کد شعبه', value: loan.branchCode?.toString(), icon: 'Branch' },
    { name: 'نام شعبه', value: loan.branchName, icon: 'Branch' },
    { name: 'شماره سپرده', value: detail.account, icon: 'Branch' },
    { name: 'تاریخ اعطاء', value: day(detail.loanDateTimeStamp), icon: 'Calender' },
    { name: 'تاریخ سررسید قرارداد', value: day(detail.lastInstallmentMaturityDateTimeStamp), icon: 'Calender' },
    { name: 'مبلغ بدهی سررسید شده', value: rials(maturedDebt(loan)), icon: 'Money' },
    { name: 'تاریخ اولین قسط بعدی', value: day(detail.currentMaturityDateTimeStamp), icon: 'Calender' },
    { name: 'تعداد کل اقساط', value: total?.toString(), icon: 'TotalLoan' },
    { name: 'تعداد اقساط وصول شده', value: collected?.toString(), icon: 'RecivedLoan' },
    { name: 'تعداد اقساط باقی مانده', value: remaining?.toString(), icon: 'RecivedLoan' },
    { name: 'مبلغ هر قسط', value: rials(detail.installmentAmount), icon: 'Money' },
    { name: ' مبلغ کارمزد', value: rials(detail.chargeCode), icon: 'Money' },
    { name: 'مبلغ جریمه', value: rials(detail.penaltyAmount), icon: 'Money' },
  ] as const;
}

/**
 * `amount` is undefined if the record has no instalment. The collected count may be null in the
 * record and is passed on as undefined.
 */
export const paymentOf = (loan: Loan, deposit: Deposit) =>
  ownLoanPayload({
    deposit,
    loanId: loan.loanId,
    amount: amountToPay(loan),
    dueAmount: maturedDebt(loan),
    payableAmount: loan.loanDetail?.payableAmount,
    contractType: titleOf(loan),
    remainingAmount: loan.loanDetail?.payableAmount,
    collectedCount: loan.loanDetail?.currentInstalledNo ?? undefined,
    showMoreDetail: true,
  });

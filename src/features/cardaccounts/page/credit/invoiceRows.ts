import type { TransactionRow } from '@/components';
import { miladitoShamsi, shamsiToMiladi } from '@/core/util/dates';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import type { CreditInvoice, CreditPeriod, CreditTransaction } from '../../types';

// `Details` leaves out a row without a value, and takes only texts.
const rials = (amount?: number) => (amount ? `${getMoney(amount)} ریال` : undefined);
const text = (value?: string | number | null) => String(value ?? '') || undefined;

/** An invoice's row is no transaction: it has no time of day and no details to open. */
const INVOICE_ROW = { transactionDate: '', hasDetail: false };

export const invoiceOf = (period?: CreditPeriod): CreditInvoice => period?.invoices?.[0]?.creditInvoice ?? {};

export const periodName = (period: CreditPeriod) => `دوره ${invoiceOf(period).invoiceNo ?? ''}`;

export const generateHeaderDetails = (invoice: CreditInvoice) => [
  { name: 'سقف اعتبار', value: rials(invoice.lineOfCredit) },
  { name: 'مانده بدهی', value: rials(invoice.totalDebt) },
  { name: 'حساب ترجیحی', value: text(invoice.backupAccountId) },
];

export const generateMoreDetails = (invoice: CreditInvoice) => [
  { name: 'نام و نام خانوادگی', value: text(invoice.customerName) },
  { name: 'جمع خرید', value: rials(invoice.totalPurchase) },
  { name: 'شعبه حساب', value: text(invoice.subInstId) },
  { name: 'بدهی قابل پرداخت جهت تسویه', value: rials(invoice.debtToLiquidation) },
  { name: 'کل پرداختی', value: rials(invoice.totalPayments) },
  { name: 'پرداختی بابت کارمزد', value: rials(invoice.payedForFees) },
  { name: 'بدهی بابت کارمزد', value: rials(invoice.debtForFees) },
  { name: 'مهلت پرداخت', value: text(invoice.paymentDue) },
  { name: 'مبلغ قابل پرداخت', value: rials(invoice.minPayment) },
  { name: 'مازاد اعتبار', value: rials(invoice.surplusPayment) },
];

/** One section for each period, with one row: its debt, and the credit that was left. */
export const generatePeriodData = (periods?: readonly CreditPeriod[]) =>
  recordsIn(periods).map((period) => {
    const { invoiceDate, available, totalDebt } = invoiceOf(period);
    const row: TransactionRow = {
      ...INVOICE_ROW,
      type: { desc: 'مانده بدهی' },
      extraInformation: 'مانده اعتبار',
      transactionAmountDebit: totalDebt,
      // A debt of 0 is shown as a credit of 0.
      transactionAmountCredit: totalDebt === 0 ? 0 : undefined,
      balance: available,
    };
    return { title: [periodName(period), invoiceDate].filter(Boolean).join(' - '), data: [{ ...row, period }] };
  });

/** `dateCapture` is a Jalali date already. */
const longDay = (dateCapture?: string) =>
  miladitoShamsi(shamsiToMiladi(dateCapture ?? ''), 'dddd jD jMMMM jYYYY') ?? (dateCapture || 'بدون تاریخ');

/** One section for each transaction, in the bank's order. */
export const generateTransactions = (transactions?: readonly CreditTransaction[]) =>
  recordsIn(transactions).map(({ dateCapture, amount, debtor, totalDebt, functionCodeDescription }) => {
    const row: TransactionRow = {
      ...INVOICE_ROW,
      type: { desc: functionCodeDescription },
      extraInformation: 'بدهی پس از تراکنش',
      transactionAmountDebit: debtor ? amount : 0,
      transactionAmountCredit: debtor ? 0 : amount,
      balance: totalDebt,
    };
    return { title: longDay(dateCapture), data: [row] };
  });

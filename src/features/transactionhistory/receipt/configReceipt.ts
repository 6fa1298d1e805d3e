import { TRANSACTIONS_DETAILS_TYPE } from '@/core/constants/transactions';
import { answeredOutcomeOf, type Outcome } from '@/core/util/outcome';
import type { ReceiptParams, TransactionDetail } from '../types';

/** What is shown beside the amount. */
export type ReceiptHeader = 'logo' | 'operator' | 'bill';

interface Row {
  title?: string;
  /** The message after a successful payment. */
  message?: string;
  header: ReceiptHeader;
}

const TRANSFER: Row = { title: 'رسید انتقال وجه', header: 'logo' };
const PACKAGE: Row = { title: 'رسید خرید بسته', message: 'بسته اینترنتی با موفقیت خریداری شد.', header: 'operator' };
const LOAN: Row = { title: 'رسید پرداخت تسهیلات', message: 'پرداخت تسهیلات با موفقیت انچام شد.', header: 'operator' };

const PAYMENTS = new Map<string | undefined, Row>([
  ['CHARGE', { title: 'رسید خرید شارژ', message: 'شارژ با موفقیت خریداری شد.', header: 'operator' }],
  ['BILL', { title: 'رسید پرداخت قبض', message: 'قبض با موفقیت پرداخت شد.', header: 'bill' }],
  ['PACKAGE_CHARGE', PACKAGE],
  ['PACKAGE', PACKAGE],
  ['SELVANE_LOAN', LOAN],
  ['LOAN_PAYMENT', LOAN],
  ['GIFT_PAYMENT', TRANSFER],
]);

const MESSAGES: Record<Outcome, string> = {
  SUCCESS: 'تراکنش با موفقیت انجام شد.',
  FAILED: 'تراکنش ناموفق',
  UNKNOWN: 'وضعیت تراکنش نامشخص می باشد.',
};

/**
 * Whether a payment can be repeated as a transfer. For a bill, a fine or a gift, the money would leave the account
 * without paying for anything.
 */
export const isTransfer = (type = '') => !PAYMENTS.has(type) && !/^(DRIVING_OFFENSE$|PRESENT_|RIAL_)/.test(type);

const allowsRepeat = ({ transactionDetailActionType: actions }: TransactionDetail) =>
  !Array.isArray(actions) || actions.includes(TRANSACTIONS_DETAILS_TYPE.repeatTransaction);

/** The texts of a receipt, and the actions that it offers. */
export function configReceipt({ transferDetails: record, isTavoro = false, type, ...sent }: ReceiptParams) {
  const outcome = answeredOutcomeOf(record.status);
  const isDigitalRial = record.pureType?.includes('RIAL') ?? false;
  const row: Row = isTavoro
    ? (PAYMENTS.get(type) ?? TRANSFER)
    : { title: record.type, message: record.message, header: 'logo' };
  const isComplete = Boolean(sent.amount && sent.source && sent.destination?.number);

  return {
    outcome,
    isDigitalRial,
    title: row.title,
    header: row.header,
    message: (outcome === 'SUCCESS' && row.message) || MESSAGES[outcome],
    /** Why the payment failed, in the bank's words. */
    reason: outcome === 'FAILED' && !isTavoro ? record.message : undefined,
    canRepeat: isTavoro && isComplete && isTransfer(type) && isTransfer(record.pureType) && allowsRepeat(record),
    hasPdf: Boolean(record.receiptPdfUrl) && (isDigitalRial || (isTavoro && outcome !== 'UNKNOWN')),
  };
}

export type ReceiptConfig = ReturnType<typeof configReceipt>;

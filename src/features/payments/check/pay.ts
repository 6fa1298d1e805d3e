import { TRANSFER_TYPE } from '@/core/constants/transfers';
import { goHome } from '@/core/navigation/goHome';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import { sendMoney } from '@/core/net/sendMoney';
import { session } from '@/core/session';
import { toasts } from '@/core/toast';
import type { ReceiptRecord } from '@/core/types/receipt';
import { untilPresent } from '@/core/untilPresent';
import { changeSourceFormat } from '@/features/transactionhistory';
import { MyBillsApi, PaymentApi } from '../api';
import { PAYMENT_TYPE } from '../constants';
import type { DirectDebitSetup, OpeningOrder, PaymentPayload } from '../types';
import { paymentOrder, type Choices } from './orders';

const DONE = { status: 'SUCCESSFUL', isTavoro: true } as const;

/**
 * The direct debit is set up only after the payment's answer. If that is lost, the customer has to be told that the
 * next bill won't be paid automatically, even if this one was paid.
 */
const WITHOUT_DIRECT_DEBIT =
  'لطفا قبل از تکرار، در صورتحساب خود بررسی کنید که قبض پرداخت شده است یا نه. پرداخت خودکار این قبض ثبت نشده است و می‌توانید آن را در «قبض‌های من» فعال کنید.';

/**
 * This toast stays until it is closed: over a successful receipt it is easily missed, and the next bill would not be
 * paid.
 */
const tellOfMissingDirectDebit = () =>
  toasts.show({
    type: 'error',
    text1: 'ثبت پرداخت خودکار تایید نشد',
    text2: 'پرداخت خودکار قبضی را که پرداخت کردید، در «قبض‌های من» بررسی و فعال کنید.',
    autoHide: false,
  });

/** A direct debit needs the id of a saved bill, which the bank saves with the payment. */
function setUpDirectDebit(setup: DirectDebitSetup, { contactId }: ReceiptRecord) {
  if (contactId === undefined || contactId === null) return tellOfMissingDirectDebit();
  const payer = session.customer();
  MyBillsApi.createBillInquiryAfterPayment({ ...setup, contactId }).catch(async (error: unknown) => {
    reportUnlessTold(error);
    // A toast that is shown over the password is gone after the sign-in.
    await untilPresent();
    if (session.customer() === payer) tellOfMissingDirectDebit();
  });
}

const openDeposit = (order: OpeningOrder) =>
  sendMoney(PaymentApi.openDeposit(order), {
    opens: ROUTE_NAMES.openDepositReceipt,
    onAnswered: (transferDetails, replaceForm) => replaceForm(ROUTE_NAMES.openDepositReceipt, { transferDetails }),
    onUnknown: goHome,
    // A deposit that is opened without an amount or a fee appears in no statement.
    howToCheck: 'لطفا قبل از تکرار، در فهرست «سپرده‌ها» بررسی کنید که سپرده افتتاح شده است یا نه.',
  });

/** Sends the payment, and replaces the final check by its receipt. */
export function pay(payload: PaymentPayload, choices: Choices, directDebit?: DirectDebitSetup) {
  if (payload.paymentType === PAYMENT_TYPE.OPEN_DEPOSIT) return openDeposit(payload.order);
  const { paymentType } = payload;
  const setup = choices.saveContact ? directDebit : undefined;

  return sendMoney(paymentOrder(payload, choices), {
    opens: ROUTE_NAMES.receipt,
    onAnswered: (transferDetails, replaceForm) => {
      const { source, destination } = transferDetails;
      replaceForm(ROUTE_NAMES.receipt, {
        ...DONE,
        transferDetails,
        destination,
        source: source ? changeSourceFormat(source) : undefined,
        type: paymentType === PAYMENT_TYPE.LOAN_PAYMENT ? TRANSFER_TYPE.selvaneLoan : paymentType,
      });
      if (setup) setUpDirectDebit(setup, transferDetails);
    },
    onUnknown: goHome,
    howToCheck: setup && WITHOUT_DIRECT_DEBIT,
  });
}

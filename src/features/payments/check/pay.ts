import { TRANSFER_TYPE } from '@/core/constants/transfers';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import { sendMoney } from '@/core/net/sendMoney';
import { getDepositFlag } from '@/core/statestore/app/actions';
import { store } from '@/core/statestore/store';
import { toasts } from '@/core/toast';
import type { ReceiptRecord } from '@/core/types/receipt';
import { changeSourceFormat } from '@/features/transactionhistory';
import { MyBillsApi } from '../api';
import { PAYMENT_TYPE } from '../constants';
import type { DirectDebitSetup, PaymentPayload } from '../types';
import { openingOrder, paymentOrder, type Choices } from './orders';

const DONE = { status: 'SUCCESSFUL', isTavoro: true } as const;

/** The direct debit waits for the payment's answer. Whoever finds the bill paid would trust the next to be paid too. */
const WITHOUT_DIRECT_DEBIT =
  'لطفا قبل از تکرار، در صورتحساب خود بررسی نمایید که قبض پرداخت شده است یا نه. پرداخت خودکار این قبض ثبت نشده است و می‌توانید آن را در «قبض‌های من» فعال کنید.';

/** Stays until it is closed: over a receipt of success it is easily missed, and the next bill would go unpaid. */
const tellOfMissingDirectDebit = () =>
  toasts.show({
    type: 'error',
    text1: 'ثبت پرداخت خودکار تایید نشد',
    text2: 'پرداخت خودکار این قبض را در «قبض‌های من» بررسی و فعال کنید.',
    autoHide: false,
  });

/** A direct debit belongs to a saved bill, which exists only once the payment has saved it. */
function setUpDirectDebit(setup: DirectDebitSetup, { contactId }: ReceiptRecord) {
  if (contactId === undefined || contactId === null) return tellOfMissingDirectDebit();
  MyBillsApi.createBillInquiryAfterPayment({ ...setup, contactId }).catch((error: unknown) => {
    reportUnlessTold(error);
    tellOfMissingDirectDebit();
  });
}

const openDeposit = (payload: PaymentPayload) =>
  sendMoney(openingOrder(payload), {
    isForm: true,
    opens: ROUTE_NAMES.openDepositReceipt,
    onAnswered: (transferDetails, replaceForm) => {
      store.dispatch(getDepositFlag());
      replaceForm(ROUTE_NAMES.openDepositReceipt, { transferDetails });
    },
    // One without an amount or a fee leaves no trace in any statement.
    howToCheck: 'لطفا قبل از تکرار، در فهرست «سپرده‌ها» بررسی نمایید که سپرده افتتاح شده است یا نه.',
  });

/** Sends the one request of the payment, and opens its receipt in place of the final check. */
export function pay(payload: PaymentPayload, choices: Choices, directDebit?: DirectDebitSetup) {
  const { paymentType } = payload;
  if (paymentType === PAYMENT_TYPE.OPEN_DEPOSIT) return openDeposit(payload);
  const order = paymentOrder(payload, choices);
  if (!order) return undefined;
  const setup = choices.saveContact ? directDebit : undefined;

  return sendMoney(order, {
    isForm: true,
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
    howToCheck: setup && WITHOUT_DIRECT_DEBIT,
  });
}

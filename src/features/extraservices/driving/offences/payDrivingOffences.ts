import { ACTION_OTP_TYPES } from '@/core/constants/otp';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { session } from '@/core/session';
import { store } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import type { ReceiptRecord } from '@/core/types/receipt';
import { findOtpType } from '@/core/util/lookups';
import { answeredOutcomeOf } from '@/core/util/outcome';
import { PAYMENT_TYPE, PaymentApi } from '@/features/payments';
import type { OffenceBill } from '../api';
import { inDoubt } from './paidOffences';

const resultOf = ({ status }: ReceiptRecord) => answeredOutcomeOf(status);

/**
 * Pays an offence. Afterwards `remember` gets the entry that the device stores: the id of the bill if it is paid, or
 * the mark that it may have been paid.
 */
export async function payDrivingOffences(
  { price, billId, paymentId }: OffenceBill,
  account: string,
  remember: (bill: Id) => void,
) {
  const payer = session.customer();
  // The request has no field for a title, so it is sent as `phoneNumber`.
  const body = { account, amount: price ?? 0, billId, paymentId, phoneNumber: 'خلافی خودرو', saveContact: false };
  const verdict = await sendMoney(PaymentApi.payBill(body), {
    otpType: findOtpType(ACTION_OTP_TYPES.bill, store.getState().app.otpTypes),
    opens: ROUTE_NAMES.receipt,
    onAnswered: (transferDetails) => {
      if (resultOf(transferDetails) === 'SUCCESS') showToast('موفقیت آمیز', 'خلافی شما با موفقیت پرداخت شد.', 'info');
      else
        // The receipt tells that the payment has failed or is still open.
        navigate(ROUTE_NAMES.receipt, {
          transferDetails,
          status: 'SUCCESSFUL',
          isTavoro: true,
          type: PAYMENT_TYPE.BILL,
        });
    },
  });
  // If another customer has signed in meanwhile, the payment must not be stored as theirs.
  if (session.customer() !== payer) return;
  // Not in `onAnswered`, which isn't called when the receipt's screen can't be loaded.
  const result = verdict.outcome === 'answered' ? resultOf(verdict.answer) : verdict.outcome;
  if (result === 'SUCCESS') remember(billId);
  else if (result === 'UNKNOWN' || result === 'unknown') remember(inDoubt(billId));
}

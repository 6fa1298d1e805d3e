import { ACTION_OTP_TYPES } from '@/core/constants/otp';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { store } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { findOtpType } from '@/core/util/lookups';
import { PAYMENT_TYPE, PaymentApi } from '@/features/payments';
import { outcomeOf } from '@/features/transactionhistory';
import type { OffenceBill } from '../api';

export function payDrivingOffences({ price, billId, paymentId }: OffenceBill, account: string, onPaid: () => void) {
  // In a bill's payment `phoneNumber` carries its title.
  const body = { account, amount: price ?? 0, billId, paymentId, phoneNumber: 'خلافی خودرو', saveContact: false };
  return sendMoney(PaymentApi.payBill(body), {
    otpType: findOtpType(ACTION_OTP_TYPES.bill, store.getState().app.otpTypes),
    opens: ROUTE_NAMES.receipt,
    onAnswered: (transferDetails) => {
      if ((outcomeOf(transferDetails.status) ?? 'SUCCESS') === 'SUCCESS') {
        onPaid();
        showToast('موفقیت آمیز', 'خلافی شما با موفقیت پرداخت شد.', 'info');
      } else {
        // The receipt tells that the payment has failed or is still open.
        navigate(ROUTE_NAMES.receipt, {
          transferDetails,
          status: 'SUCCESSFUL',
          isTavoro: true,
          type: PAYMENT_TYPE.BILL,
        });
      }
    },
  });
}

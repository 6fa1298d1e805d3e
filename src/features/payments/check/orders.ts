import type { MoneyOrder } from '@/core/net/moneyOrder';
import type { ReceiptRecord } from '@/core/types/receipt';
import { BpmsApi } from '@/features/loanrequests';
import { PaymentApi } from '../api';
import { PAYMENT_TYPE } from '../constants';
import type { ReceiptPayload } from '../types';

/** What the customer chooses on the final check itself. */
export interface Choices {
  saveContact: boolean;
  /** In rials. Paid in place of the instalment's amount. */
  customAmount?: number;
}

export function paymentOrder(
  payload: ReceiptPayload,
  { saveContact, customAmount = 0 }: Choices,
): MoneyOrder<ReceiptRecord> {
  switch (payload.paymentType) {
    case PAYMENT_TYPE.CHARGE:
      return PaymentApi.buyTopUp({ ...payload.order, saveContact });
    case PAYMENT_TYPE.PACKAGE_CHARGE:
      return PaymentApi.buyPackageCharge({ ...payload.order, saveContact });
    case PAYMENT_TYPE.BILL:
      return PaymentApi.payBill({ ...payload.order, saveContact });
    case PAYMENT_TYPE.LOAN_PAYMENT:
      return BpmsApi.paySelvaneLoan({
        ...payload.order,
        amount: customAmount,
        ...(payload.customSwitch && { saveContact }),
      });
  }
}

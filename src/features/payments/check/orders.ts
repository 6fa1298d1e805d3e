import type { MoneyOrder } from '@/core/net/moneyOrder';
import type { ReceiptRecord } from '@/core/types/receipt';
import { BpmsApi } from '@/features/loanrequests';
import { PaymentApi } from '../api';
import { PAYMENT_TYPE } from '../constants';
import type { PaymentPayload } from '../types';

/** What the customer chooses on the final check itself. */
export interface Choices {
  saveContact: boolean;
  /** In rials. Paid in place of the instalment's amount. */
  customAmount?: number;
}

const valueAt = ({ data }: PaymentPayload, position: number) => data.at(position)?.value ?? null;

/** The request for every payment that ends with the usual receipt. */
export function paymentOrder(
  payload: PaymentPayload,
  { saveContact, customAmount = 0 }: Choices,
): MoneyOrder<ReceiptRecord> | undefined {
  const {
    amount = 0,
    id = '',
    customSwitch,
    paymentData: { title = '', operator = '' },
  } = payload;
  const text = (position: number) => String(valueAt(payload, position) ?? '');
  const purchase = () => ({
    account: text(0),
    amount,
    cellNumber: title,
    chargeType: text(1) || undefined,
    operatorCode: operator,
  });

  switch (payload.paymentType) {
    case PAYMENT_TYPE.CHARGE:
      return PaymentApi.buyTopUp({ ...purchase(), saveContact });
    case PAYMENT_TYPE.PACKAGE_CHARGE:
      return PaymentApi.buyPackageCharge({ ...purchase(), packageId: id, saveContact });
    case PAYMENT_TYPE.BILL:
      return PaymentApi.payBill({
        account: text(-1),
        amount,
        phoneNumber: title,
        billId: text(1),
        paymentId: text(2),
        saveContact,
      });
    case PAYMENT_TYPE.LOAN_PAYMENT:
      return BpmsApi.paySelvaneLoan({
        fromAccount: text(0),
        loanId: valueAt(payload, 3) ?? '',
        amount: customAmount,
        ...(customSwitch && { saveContact }),
      });
    default:
      return undefined;
  }
}

export function openingOrder(payload: PaymentPayload) {
  const { amount = null, id = '', haveAmount, signers } = payload;
  const account = (position: number) => valueAt(payload, position)?.toString() ?? null;
  const depositGroup = valueAt(payload, 4);
  return PaymentApi.openDeposit({
    accountNumberToChargeFees: account(0),
    accountNumberToWithdrawInitialDepositAmount: haveAmount ? account(0) : null,
    accountNumberToDepositInterest: account(1),
    accountOpeningOfferId: id,
    initialDepositAmount: haveAmount ? amount : null,
    interestPayingDayOfMonth: valueAt(payload, 2),
    signers: [{ signSerial: signers?.[0]?.signSerial }],
    ...(depositGroup ? { depositGroup } : {}),
  });
}

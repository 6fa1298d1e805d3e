import { PaymentApi } from '../api';
import type { BillKind, DueBill, Rials } from '../types';
import { KIND } from './constants';
import { getAmountByPayId } from './identifiers';
import { getBillTypeById } from './kinds';

/** What the customer has entered. `billId` may be a telephone number. */
export interface Identifiers {
  billId: string;
  paymentId: string;
}

/** A bill that is due, with the number it was asked for: the field may have changed since. */
export interface PayableBill extends Identifiers {
  identifier: string;
  amount: Rials;
  /** By the bill id, not by the page. Null if the bank doesn't list it. */
  kind: BillKind | null;
  isMidTerm: boolean;
}

export const hasTwoTerms = ({ id }: BillKind) => id === KIND.tel || id === KIND.mobile;

/** What is due: at most one bill, and for a telephone line a mid-term one besides. */
export async function inquire(billType: BillKind, billTypes: readonly BillKind[], entered: Identifiers) {
  const payable = ({ amount, billId, payId }: DueBill, isMidTerm = false): PayableBill[] => {
    if (!payId) return [];
    const id = String(billId ?? entered.billId);
    const kind = getBillTypeById(id, billTypes);
    return [{ identifier: entered.billId, billId: id, paymentId: String(payId), amount: amount ?? 0, kind, isMidTerm }];
  };
  const ask = async (billingType: string) => (await PaymentApi.inquiryBill(billingType, entered.billId)).data;

  if (billType.id === KIND.paymentNumber) {
    return payable({ payId: entered.paymentId, amount: getAmountByPayId(entered.paymentId) });
  }
  const endOfTerm = payable(await ask(billType.type));
  return hasTwoTerms(billType) ? [...endOfTerm, ...payable(await ask(`${billType.type}_NOW`), true)] : endOfTerm;
}

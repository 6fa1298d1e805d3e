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

/** A bill that is due. `identifier` is what the customer entered to find it; the field may have been edited since. */
export interface PayableBill extends Identifiers {
  identifier: string;
  amount: Rials;
  /** The type that the bill id itself states, whatever type the customer chose. Null if the bank doesn't list it. */
  kind: BillKind | null;
  isMidTerm: boolean;
}

export const hasTwoTerms = ({ id }: BillKind) => id === KIND.tel || id === KIND.mobile;

/** The bills that are due: at most one, and for a telephone line also a mid-term bill. */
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

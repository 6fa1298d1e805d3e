import type { ContactType } from '@/core/constants/transfers';
import { changing } from '@/core/net/changes';
import { contactCalls } from '@/core/net/contactCalls';
import {
  BILL_INQUIRY,
  BILL_TYPES,
  BILLS_PAYMENT,
  BUY_PACKAGE_CHARGE,
  BUY_TOP_UP,
  CONTACTS,
  MY_BILL_INQUIRY,
  MY_BILLS,
  OPEN_ACCOUNT,
  PACKAGE_CHARGE_INQUIRY,
  PACKAGE_CHARGE_TYPES,
  pathTo,
  PAY_BILL,
  TOP_UP_TYPES,
  withQuery,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrder, moneyOrderWithoutAnswer, receiptOrder } from '@/core/net/moneyOrder';
import { getDepositFlag } from '@/core/statestore/app/actions';
import type { Id } from '@/core/types/common';
import type {
  BillOrder,
  BillType,
  ChargeType,
  DirectDebitSetup,
  DueBill,
  InternetPackage,
  IssuedBillRecord,
  NewContact,
  OpeningOrder,
  Rials,
  SavedContact,
  TopUpOrder,
} from './types';

export interface OpenedDeposit {
  accountNumber?: string;
  fullName?: string;
  doTime?: string | number;
  chargeAmount?: Rials;
  depositDetail?: { canBeWithDrawable?: boolean; withdrawable?: boolean };
}

type ByOperator = Partial<Record<string, ChargeType[]>>;
type DirectDebitOrder = DirectDebitSetup & { contactId: Id };

export const PaymentApi = {
  getTopUpTypes: () => HttpService.get<{ topUpChargeTypes?: ByOperator }>(TOP_UP_TYPES, { none: {} }),
  buyTopUp: (body: TopUpOrder) => receiptOrder(BUY_TOP_UP, body),

  getPackageChargeTypes: () => HttpService.get<{ packageChargeTypes?: ByOperator }>(PACKAGE_CHARGE_TYPES, { none: {} }),
  inqueryPackageCharge: (body: { operatorCode: string }) =>
    HttpService.post<{ packageDetailsList?: InternetPackage[] }>(PACKAGE_CHARGE_INQUIRY, body),
  buyPackageCharge: (body: TopUpOrder & { packageId: Id }) => receiptOrder(BUY_PACKAGE_CHARGE, body),

  getBillTypes: () => HttpService.get<Record<string, BillType>>(BILL_TYPES, { none: {} }),
  inquiryBill: (billingType: string, parameter: string) =>
    HttpService.get<DueBill>(withQuery(BILL_INQUIRY, { billingType, parameter }), { none: {} }),
  payBill: (body: BillOrder) => receiptOrder(PAY_BILL, body),

  openDeposit: (body: OpeningOrder) =>
    moneyOrder<OpenedDeposit>(OPEN_ACCOUNT, body, {
      proof: ({ accountNumber }) => accountNumber,
      signal: getDepositFlag,
    }),
};

/** Orders, since the bank goes on paying if one fails and the customer isn't told. */
const cancellation = (path: string) => moneyOrderWithoutAnswer(path, undefined, { method: 'DELETE' });

export const MyBillsApi = {
  getMyBills: (params: { page: number; size: number }) =>
    HttpService.get<{ data?: IssuedBillRecord[] }>(MY_BILLS, { params, none: {} }),
  payMyBill: (body: { billId: Id }) => moneyOrderWithoutAnswer(BILLS_PAYMENT, body),
  /** Cancels the automatic payment of this one period. */
  deleteMyBills: (id: Id) => cancellation(pathTo(MY_BILLS, id)),

  getMyBillInquiries: () => HttpService.get<unknown>(MY_BILL_INQUIRY),
  /**
   * Sets up a saved bill's direct debit, which the bank calls an inquiry. If the bill already has one, it is replaced.
   */
  createBillInquiry: (body: DirectDebitOrder) => moneyOrderWithoutAnswer(MY_BILL_INQUIRY, body),
  /**
   * Sets up the direct debit of a bill that has just been paid. This doesn't use `sendMoney`: if it failed, the
   * customer would think that the payment of the bill had failed.
   */
  createBillInquiryAfterPayment: (body: DirectDebitOrder) => changing(HttpService.post(MY_BILL_INQUIRY, body)),
  /** `id` is that of the direct debit, not that of its bill. */
  deleteMyBillInquiry: (id: Id) => cancellation(pathTo(MY_BILL_INQUIRY, id)),
};

export const ContactsApi = {
  ...contactCalls,

  getContacts: (params: { contactType: ContactType; subType?: string | null }) =>
    HttpService.get<SavedContact[]>(CONTACTS, { params, none: [] }),
  addContact: (contact: NewContact) => HttpService.post<SavedContact>(CONTACTS, contact),
};

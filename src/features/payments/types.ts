import type { PaymentData } from '@/components';
import type { ContactType } from '@/core/constants/transfers';
import type { ValueOf } from '@/core/constants/valueOf';
import type { Id, Picture } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { Deposit } from '@/core/types/deposit';
import type { VoiceCommand } from '@/core/types/user';
import type { ServerDate } from '@/core/util/dates';
import type { PAYMENT_TYPE } from './constants';

/** Whole rials; as a text, digits only. */
export type Rials = number | string;

export type PayingDeposit = Pick<Deposit, 'accountNumber' | 'title' | 'bank'>;

/** A line of the final check's summary. */
export interface PaymentRow {
  key: string;
  label: string;
  /** What the line shows. A line with neither this nor a deposit is hidden. */
  description?: string | null;
  /** Drawn in place of the description. */
  deposit?: PayingDeposit;
  /** What the request takes from the line. */
  value?: string | number | null;
}

/** What a screen that has prepared a payment hands to the final check. `check/payloads.ts` builds one for each kind. */
export interface PaymentPayload {
  paymentType: ValueOf<typeof PAYMENT_TYPE>;
  screenTitle: string;
  amount?: Rials;
  /** The summary's rows. The request takes its values from fixed positions. */
  data: PaymentRow[];
  paymentData: Omit<PaymentData, 'customSubtitle'>;
  /** Of the package, or of the deposit on offer. */
  id?: Id;
  labelSection?: number;
  /** A mid-term bill, for which no direct debit is offered. */
  directDebit?: boolean;
  /** The new deposit opens with an amount. */
  haveAmount?: boolean;
  signers?: { signSerial: Id }[];
  /** Offers to pay another amount than the instalment. */
  showMoreDetail?: boolean;
  /** Offers to save the loan. */
  customSwitch?: boolean;
  /** `payableAmount` caps that other amount. */
  detail?: { amount?: Rials | null; payableAmount?: Rials | null };
}

/** A kind of top-up, or a kind of SIM card that packages are sold for. */
export interface ChargeType {
  id: string;
  description?: string;
  logo?: Picture | string | null;
}

export interface InternetPackage {
  packageId: Id;
  title?: string;
  amount: Rials;
  /** What the customer pays. */
  amountWithTax: Rials;
  chargeType?: string;
  periodType?: string;
}

export interface BillType {
  title: string;
  enabled?: boolean;
  fields?: string[];
  type?: string;
}

/** An entry of the bank's table of bill types, under its key there. */
export interface BillKind extends Required<BillType> {
  id: string;
  icon: string;
}

export interface BillPaymentParams {
  /** With the numbers of a saved bill, a barcode or a voice command. */
  billType: BillKind & { billId?: string; paymentId?: string };
  billTypes: BillKind[];
  voiceSources?: VoiceCommand['sources'];
}

/** Without a `payId` nothing is due. */
export interface DueBill {
  amount?: Rials | null;
  billId?: string | null;
  payId?: string | null;
}

/** The direct debit of a saved bill. Dates are the milliseconds of UTC midnight. */
export interface BillInquiry {
  id: Id;
  paymentAuthorization?: { accountNumber?: string; expired?: number | string; maxAmount?: Rials } | null;
  nextPayment?: number | string | null;
  periodicity?: 'DAY' | 'MONTH';
  periodAmount?: number;
}

/** What the customer allows the bank to pay by itself. Dates are the milliseconds of UTC midnight, as text. */
export interface DirectDebitSetup {
  accountNumber: string;
  expired: string;
  maxAmount: string;
  nextInquiry: string;
  periodAmount: number;
  periodicity: 'DAY' | 'MONTH';
}

/** A bill, a mobile number, a loan or a number plate that the customer has saved. */
export interface SavedContact extends Contact {
  id: Id;
  owner?: string | null;
  billInquiry?: BillInquiry | null;
}

export interface NewContact {
  contactType: ContactType;
  number: string;
  owner: null;
  subType: string;
  title?: string;
}

export interface PaymentAttempt {
  transactionDate?: ServerDate;
  amount?: Rials | null;
  failedReason?: string | null;
  status?: string;
}

/** The bill of one period of a direct debit. */
export interface IssuedBillRecord {
  id: Id;
  title?: string;
  number?: string;
  /** "BILL_WATER" */
  subType?: string | null;
  icon?: string | null;
  amount?: Rials | null;
  /** In place of the usual rows. */
  details?: { name: string; value?: string | null }[] | null;
  /** A text to show. */
  deadline?: string | null;
  paymentAuthorization?: { accountNumber?: string } | null;
  billId?: string | null;
  paymentId?: string | null;
  createdDate?: ServerDate;
  due?: ServerDate;
  paid?: ServerDate;
  canceled?: ServerDate;
  status?: string | null;
  payments?: { transaction?: PaymentAttempt | null }[] | null;
}

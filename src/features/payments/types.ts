import type { PaymentData } from '@/components';
import type { ContactType } from '@/core/constants/transfers';
import type { Id, Picture } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { Deposit } from '@/core/types/deposit';
import type { VoiceCommand } from '@/core/types/user';
import type { ServerDate } from '@/core/util/dates';

/** A whole number of rials, or a string of its digits. */
export type Rials = number | string;

export type PayingDeposit = Pick<Deposit, 'accountNumber' | 'title' | 'bank'>;

/** A line of the final check's summary. */
export interface PaymentRow {
  key: string;
  label: string;
  /** The text of the line. A line with neither this nor a deposit is hidden. */
  description?: string | null;
  /** Shown in place of the description. */
  deposit?: PayingDeposit;
}

export interface TopUpOrder {
  account: string;
  amount: Rials;
  cellNumber: string;
  /** Missing only if a past top-up is repeated and its record doesn't contain the type. */
  chargeType?: string;
  operatorCode: string;
  saveContact: boolean;
}

export interface BillOrder {
  account: string;
  amount: Rials;
  /** What the customer entered to identify the bill: a telephone number, or the bill id again. */
  phoneNumber?: string;
  billId: Id;
  paymentId: Id;
  saveContact: boolean;
}

export interface OpeningOrder {
  accountNumberToChargeFees: string | null;
  accountNumberToWithdrawInitialDepositAmount: string | null;
  accountNumberToDepositInterest: string | null;
  accountOpeningOfferId: Id;
  initialDepositAmount: Rials | null;
  interestPayingDayOfMonth: number | string | null;
  signers: { signSerial?: Id }[];
  depositGroup?: number | string;
}

type WithoutChoice<Order> = Omit<Order, 'saveContact'>;

/** What the bank gets, but for what the customer chooses on the final check itself. */
type Ordered =
  | { paymentType: 'CHARGE'; order: WithoutChoice<TopUpOrder> }
  | { paymentType: 'PACKAGE_CHARGE'; order: WithoutChoice<TopUpOrder> & { packageId: Id } }
  | { paymentType: 'BILL'; order: WithoutChoice<BillOrder> }
  | { paymentType: 'LOAN_PAYMENT'; order: { fromAccount: string; loanId: Id } }
  | { paymentType: 'OPEN_DEPOSIT'; order: OpeningOrder };

/** What the customer sees. */
interface Summary {
  screenTitle: string;
  amount?: Rials;
  data: PaymentRow[];
  paymentData: Omit<PaymentData, 'customSubtitle'>;
  labelSection?: number;
  /** True means that no direct debit is offered: it is a mid-term bill. */
  directDebit?: boolean;
  /** Offers to pay another amount than that of the instalment. */
  showMoreDetail?: boolean;
  /** Shows a switch that saves the loan. */
  customSwitch?: boolean;
  /** `payableAmount` is the most that can be paid in place of the instalment's amount. */
  detail?: { amount?: Rials | null; payableAmount?: Rials | null };
}

/**
 * The parameters with which a screen opens the final check. `check/payloads.ts` has a function for each type of
 * payment.
 */
export type PaymentPayload = Ordered & Summary;

/** All payments that end with the usual receipt. */
export type ReceiptPayload = Exclude<PaymentPayload, { paymentType: 'OPEN_DEPOSIT' }>;

/** A type of top-up, or a type of SIM card for which packages are sold. */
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

/** An entry of the bank's table of bill types. `id` is its key there. */
export interface BillKind extends Required<BillType> {
  id: string;
  icon: string;
}

export interface BillPaymentParams {
  /** Includes the numbers if the bill comes from a saved bill, a barcode or a voice command. */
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

/** The direct debit of a saved bill. Dates are UTC midnight, in milliseconds. */
export interface BillInquiry {
  id: Id;
  paymentAuthorization?: { accountNumber?: string; expired?: number | string; maxAmount?: Rials } | null;
  nextPayment?: number | string | null;
  periodicity?: 'DAY' | 'MONTH';
  periodAmount?: number;
}

/** What the customer allows the bank to pay automatically. Dates are UTC midnight, in milliseconds, as strings. */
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
  /** Shown in place of the usual rows. */
  details?: { name: string; value?: string | null }[] | null;
  /** Formatted to be shown. */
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

/*
 * Supplies the choices for top-ups, internet packages and bills, and fills Sara's books with saved
 * numbers and direct debits. The package list is derived from the operator names, the SIM types
 * and the offers, so adding to one of these extends it. The seeding first builds the debits, then
 * the saved bills that carry them, and last the issued bills, which need both. Its dates are
 * counted from the clock's today.
 */
import type { Books } from '../books';
import { withCheckDigit } from '../books/bills';
import { DAY_MS } from '../books/clock';
import type { Customer } from '../books/customers';
import { issue, issuedBillsOf, type IssuedBill } from '../books/directdebits';
import { savedOf, type DirectDebit, type Saved } from '../books/saved';

/**
 * The keys also drive the package list, so a new operator gets packages at once, but its top-up
 * types must be added separately. The Partial type makes callers allow for an unknown code.
 */
export const OPERATOR_NAMES: Partial<Record<string, string>> = {
  MCI: 'همراه‌اول',
  IRANCELL: 'ایرانسل',
  RIGHTEL: 'رایتل',
};

const DIRECT = { id: 'NORMAL_ALL', description: 'مستقیم', logo: 'SimCard' };
const special = (id: string, description: string) => ({ id, description, logo: 'Discount' });

/**
 * Each operator begins with the same shared direct top-up, followed by its own special kinds.
 */
export const TOP_UP_TYPES: Partial<Record<string, (typeof DIRECT)[]>> = {
  MCI: [DIRECT, special('YOUNG_MCI', 'برای جوانان'), special('WOMAN_MCI', 'برای بانوان عزیز')],
  IRANCELL: [DIRECT, special('SURPRISE_IRANCELL', 'شگفت انگیز'), special('PERMANENT_PAY_IRANCELL', 'دائمی ایرانسل')],
  RIGHTEL: [DIRECT, special('SURPRISE_RIGHTEL', 'شگفت انگیز')],
};

export const SIM_TYPES = [
  { id: 'CREDIT', description: 'اعتباری' },
  { id: 'PERMANENT', description: 'دائمی' },
];

/**
 * The field is the one input that the bill is looked up by, a bill id unless stated otherwise.
 */
const billType = (title: string, type: string, field = 'billId') => ({ title, type, enabled: true, fields: [field] });

/**
 * The last entry is written out because it has two inputs and no type.
 */
export const BILL_TYPES = {
  water: billType('آب', 'WATER'),
  electricity: billType('برق', 'ELECTRICITY'),
  gas: billType('گاز', 'GAS', 'subscriptionNumber'),
  tel: billType('تلفن ثابت', 'TEL', 'phoneNumber'),
  mobile: billType('تلفن همراه', 'MOBILE', 'mobileNumber'),
  municipality: billType('شهرداری', 'MUNICIPALITY'),
  tax: billType('مالیات', 'TAX'),
  drivingOffenses: billType('جریمه', 'DRIVINGOFFENSES'),
  paymentNumber: { title: 'با شناسه', enabled: true, fields: ['billId', 'paymentId'] },
};

/**
 * Package ids contain the position in this list, as in MCI-CREDIT-1, so reordering the offers
 * changes the ids. Three operators, two SIM types and four offers make 24 packages. A tenth is
 * added as tax: 90,000 becomes 99,000.
 */
const OFFERS = [
  { title: '۱ گیگابایت یک‌روزه', periodType: 'روزانه', amount: 90_000 },
  { title: '۳ گیگابایت هفت‌روزه', periodType: 'هفتگی', amount: 210_000 },
  { title: '۵ گیگابایت سی‌روزه', periodType: 'ماهانه', amount: 380_000 },
  { title: '۱۲ گیگابایت سی‌روزه', periodType: 'ماهانه', amount: 690_000 },
];

/** The internet packages on sale: every operator has each offer for both kinds of SIM card. */
export const PACKAGES = Object.keys(OPERATOR_NAMES).flatMap((operatorCode) =>
  SIM_TYPES.flatMap(({ id: chargeType }) =>
    OFFERS.map((offer, index) => ({
      ...offer,
      packageId: `${operatorCode}-${chargeType}-${index + 1}`,
      operatorCode,
      chargeType,
      amountWithTax: offer.amount + offer.amount / 10,
    })),
  ),
);

/** Saved bills and numbers, and two direct debits whose bills are in different states. */
export function seedPayments({ ledger, clock }: Books, sara: Customer): void {
  // The first account pays both direct debits. Without an account nothing at all is seeded.
  const [account] = ledger.accountsOf(sara);
  if (!account) return;
  // Negative numbers give days in the past.
  const inDays = (days: number) => clock.today() + days * DAY_MS;
  const terms = { account, expired: inDays(300), periodicity: 'MONTH' } as const;
  const monthly: DirectDebit = { ...terms, id: 521, maxAmount: 5_000_000, nextPayment: inDays(28), periodAmount: 1 };
  // A period of 3 with MONTH means once in three months, against each month for the other debit.
  const quarterly: DirectDebit = { ...terms, id: 522, maxAmount: 2_000_000, nextPayment: inDays(80), periodAmount: 3 };
  // Digits are given without the check digit, which is added here. The water bill passes no direct
  // debit.
  const bill = (id: number, title: string, type: string, digits: string, directDebit?: DirectDebit): Saved => ({
    id,
    title,
    contactType: 'BILL',
    subType: `BILL_${type}`,
    number: withCheckDigit(digits),
    directDebit,
  });
  // This same object goes into the saved list and into the issued bills.
  const electricity = bill(501, 'برق خانه', 'ELECTRICITY', '823451120312', monthly);
  const gas = bill(502, 'گاز کارگاه', 'GAS', '512004480323', quarterly);

  savedOf(sara).push(
    electricity,
    gas,
    bill(503, 'آب خانه', 'WATER', '640218730141'),
    { id: 504, title: 'مامان', contactType: 'PHONE_CHARGE', subType: 'MCI', number: '09123456780' },
    { id: 505, title: 'مودم کارگاه', contactType: 'PHONE_PACKAGE', subType: 'IRANCELL', number: '09351234567' },
  );

  // Adds one attempt, dated on the bill's due date, to a copy of the bill. The status here is that
  // of the attempt; the bill's own status is set by the caller, so a SUSPENDED attempt can belong
  // to an UNKNOWN bill.
  const attempted = (issued: IssuedBill, amount: number, status: string, failedReason?: string) => ({
    ...issued,
    attempts: [{ transactionDate: issued.due, amount, status, failedReason }],
  });
  // Covers the electricity bill alone, so the gas bill below calls issue directly. The last two
  // bills keep the state that issue gives them.
  const past = (id: number, daysAgo: number, amount: number) =>
    issue(id, electricity, monthly, inDays(-daysAgo), amount);
  // The paid bill is older than the deposit's statement, so it needs no entry there.
  issuedBillsOf(sara).push(
    { ...attempted(past(541, 182, 2_870_000), 2_870_000, 'SUCCESS'), status: 'PAID', paid: inDays(-177) },
    { ...attempted(past(542, 92, 3_020_000), 3_020_000, 'SUSPENDED'), status: 'UNKNOWN' },
    { ...past(543, 62, 2_940_000), status: 'CANCELED', canceled: inDays(-60) },
    { ...attempted(past(544, 32, 3_110_000), 3_110_000, 'FAILED', 'سامانه شرکت برق پاسخ نداد'), status: 'FAILED' },
    issue(545, gas, quarterly, inDays(-10), 4_650_000),
    past(546, 2, 3_240_000),
  );
}

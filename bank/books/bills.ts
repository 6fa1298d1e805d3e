import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import type { Customer } from './customers';
import type { Account, Ledger, Move } from './ledger';

/** The kinds of bills, by the last but one digit of a bill id. */
const KINDS: Partial<Record<string, { type: string; name: string }>> = {
  1: { type: 'WATER', name: 'قبض آب' },
  2: { type: 'ELECTRICITY', name: 'قبض برق' },
  3: { type: 'GAS', name: 'قبض گاز' },
  4: { type: 'TEL', name: 'قبض تلفن ثابت' },
  5: { type: 'MOBILE', name: 'قبض تلفن همراه' },
  6: { type: 'MUNICIPALITY', name: 'عوارض شهرداری' },
  7: { type: 'TAX', name: 'مالیات' },
  8: { type: 'DRIVINGOFFENSES', name: 'جریمه رانندگی' },
  9: { type: 'DRIVINGOFFENSES', name: 'جریمه رانندگی' },
};

export const kindOfBill = (billId: string) => KINDS[billId.at(-2) ?? ''] ?? { type: 'PAYMENTNUMBER', name: 'قبض' };

function checkDigit(digits: string): number {
  const rest = [...digits].reverse().reduce((sum, digit, place) => sum + Number(digit) * (2 + (place % 6)), 0) % 11;
  return rest < 2 ? 0 : 11 - rest;
}

export const withCheckDigit = (digits: string) => `${digits}${checkDigit(digits)}`;

/** The id of a telephone line's bills is made from its number; for other bills, the number already is the id. */
export const billIdOf = (number: string) =>
  /^0\d{10}$/.test(number) ? withCheckDigit(`${number.slice(1)}1${number.startsWith('09') ? 5 : 4}`) : number;

/**
 * A payment id consists of the amount in thousands of rials, three digits for the period, and two check digits.
 */
export function paymentIdFor(billId: string, amount: number, period: number): string {
  const digits = withCheckDigit(`${Math.floor(amount / 1000)}${String(period % 1000).padStart(3, '0')}`);
  return `${digits}${checkDigit(billId + digits)}`;
}

export const amountOfBill = (paymentId: string) => Number(paymentId.slice(0, -5)) * 1000;

export type Bill = { billId: string; paymentId: string };

/** Compares the ids without leading zeros, which don't make it another bill. */
export const isBillPaid = (ledger: Ledger, { billId, paymentId }: Bill) =>
  ledger.moves.some(
    ({ extraInformation: paid }) =>
      Number(paid?.billId) === Number(billId) && Number(paid?.paymentId) === Number(paymentId),
  );

type Payer = { account: Account; orderedBy?: Customer; phoneNumber?: string };

export function payBill(ledger: Ledger, { billId, paymentId }: Bill, { account, orderedBy, phoneNumber }: Payer): Move {
  if (isBillPaid(ledger, { billId, paymentId })) {
    throw new Refusal(400, 'BILL_ALREADY_PAID', 'قبض پرداخت شده است', 'این قبض پیش از این پرداخت شده است.');
  }
  const { type, name } = kindOfBill(billId);
  return ledger.move({
    kind: 'BILL',
    amount: amountOfBill(paymentId),
    from: partyOf(account),
    to: { number: billId, name, contactType: 'BILL' },
    orderedBy,
    extraInformation: { billId, paymentId, billType: type, ...(phoneNumber && { phoneNumber }) },
  });
}

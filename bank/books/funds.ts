import { partyOf } from '../views/parties';
import type { Books } from '.';
import { perCustomer, type Customer } from './customers';
import type { Party } from './ledger';

/**
 * A real fund's manager takes a working day to confirm an order. Nobody should wait that long for the practice bank.
 */
const CONFIRMED_AFTER_MS = 60_000;

export const ORDER_STATUS = { 1: 'انتظار تایید', 2: 'تایید', 5: 'حذف' };

/** Prices are rials for one unit. */
export type Fund = {
  dsCode: number;
  title: string;
  description: string;
  information?: string;
  enabled: boolean;
  takesOrders: boolean;
  purchaseNav: number;
  saleNav: number;
};

export type FundOrder = {
  id: number;
  isPurchase: boolean;
  amount: number;
  units: number;
  at: number;
  status: keyof typeof ORDER_STATUS;
};

/** What a registered customer owns of one fund. Units are deducted as soon as their redemption is ordered. */
export type Holding = { fund: Fund; licenseNumber: string; units: number; orders: FundOrder[] };

export const holdingsOf = perCustomer<Holding[]>(() => []);

export const partyOfFund = ({ title }: Fund): Party => ({ name: title, number: '', contactType: 'DEPOSIT' });

export function registerIn(customer: Customer, fund: Fund): Holding {
  const holding = { fund, licenseNumber: `${fund.dsCode}${customer.cif}`, units: 0, orders: [] };
  holdingsOf(customer).push(holding);
  return holding;
}

/** The amount that is paid into the customer's deposit: the price of redeemed units, or the remainder of a purchase. */
const payoutOf = ({ isPurchase, amount, units }: FundOrder, { purchaseNav }: Fund) =>
  isPurchase ? amount - units * purchaseNav : amount;

/** Confirms the orders that are due. While the customer has no active deposit for the payout, they wait. */
export function confirmFundOrders({ ledger, clock }: Books, customer: Customer): void {
  const account = ledger.accountsOf(customer).find(({ isDormant }) => !isDormant);
  if (!account) return;
  for (const holding of holdingsOf(customer)) {
    for (const order of holding.orders) {
      if (order.status !== 1 || clock.now() < order.at + CONFIRMED_AFTER_MS) continue;
      const amount = payoutOf(order, holding.fund);
      if (amount > 0)
        ledger.move({ kind: 'FUND_PAYOUT', amount, from: partyOfFund(holding.fund), to: partyOf(account) });
      if (order.isPurchase) holding.units += order.units;
      order.status = 2;
    }
  }
}

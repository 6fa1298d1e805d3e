/*
 * Opens a deposit for each number in `DEPOSITS`, all with the same owner, so that every state can
 * be seen side by side. The local `open` creates a daily account, fills it and then lays the
 * special state over it. Two of the deposits also become favourites, through the ids of the
 * returned accounts.
 */
import type { Books } from '../books';
import { DAILY, PLEDGED } from '../books/accountTypes';
import { nameOf, type Customer } from '../books/customers';
import { favouritesOf } from '../books/favourites';
import type { Account } from '../books/ledger';
import { partyOf } from '../views/parties';

/** The numbers of Parisa's deposits: one in each state that a deposit can be in. */
export const DEPOSITS = {
  free: '0200022222227',
  withBlocks: '0200033333334',
  neverClosed: '0200044444441',
  empty: '0200055555559',
  dormant: '0200066666666',
  needsSignature: '0200077777773',
  needsOwnNumber: '0200088888880',
};

export function seedDeposits({ ledger, clock }: Books, owner: Customer): void {
  const open = (accountNumber: string, title: string, amount: number, state: Partial<Account> = {}) => {
    const account = ledger.open({ owner, accountNumber, title, type: DAILY });
    const from = { name: nameOf(owner), number: '', contactType: 'CARD' } as const;
    // A zero amount makes no move, so the empty deposit has no transactions at all.
    if (amount) ledger.move({ kind: 'OPENING', from, to: partyOf(account), amount }, clock.daysAgo(20));
    // The state comes after the opening move, so even the dormant deposit is filled while still an
    // ordinary one. `Object.assign` returns the same account object, not a copy.
    return Object.assign(account, state);
  };
  // Both blocked amounts have the same time, so that the app can't use it to tell them apart.
  const block = (amount: number, description: string) => ({ amount, description, timestamp: clock.daysAgo(3) });

  const free = open(DEPOSITS.free, 'حساب روزانه', 5_000_000);
  // The blocks add up to 1,000,000 of the 3,000,000, which leaves 2,000,000 unblocked.
  const withBlocks = open(DEPOSITS.withBlocks, 'اجاره و شهریه', 3_000_000, {
    blocked: [block(600_000, 'اجاره خانه'), block(400_000, 'شهریه کلاس')],
  });
  // This type replaces the `DAILY` that `open` gave the account.
  open(DEPOSITS.neverClosed, 'پشتوانه وام', 20_000_000, { type: PLEDGED });
  open(DEPOSITS.empty, 'حساب خالی', 0);
  open(DEPOSITS.dormant, 'حساب قدیمی', 750_000, { isDormant: true });
  open(DEPOSITS.needsSignature, 'حساب تازه', 1_200_000, { withdrawalNeeds: 'SIGNATURE' });
  open(DEPOSITS.needsOwnNumber, 'حساب مشترک', 2_400_000, { withdrawalNeeds: 'OWN_NUMBER' });
  favouritesOf(owner).deposits.push(free.id, withBlocks.id);
}

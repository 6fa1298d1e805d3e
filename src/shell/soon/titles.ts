import * as accountopening from '@/features/accountopening/routes';
import * as depositaccounts from '@/features/depositaccounts/routes';
import * as homewidgets from '@/features/homewidgets/routes';
import * as moneytransfer from '@/features/moneytransfer/routes';
import * as rialwallets from '@/features/rialwallets/routes';
import * as transactionhistory from '@/features/transactionhistory/routes';
import type { built, ScreenName } from '../navigator/routes';

/** The screens that aren't built yet. Every route is either built or named here; the types see to it. */
export const titles: Record<Exclude<ScreenName, keyof typeof built>, string> = {
  ...accountopening.soon,
  ...depositaccounts.soon,
  ...homewidgets.soon,
  ...moneytransfer.soon,
  ...rialwallets.soon,
  ...transactionhistory.soon,
};

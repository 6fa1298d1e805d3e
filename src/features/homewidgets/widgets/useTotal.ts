import { useAppSelector } from '@/core/statestore/store';
import { countAccounts } from '@/core/util/countAccounts';

/**
 * How many cards or deposits the customer has. The bank tells it at the sign-in, with the list of widgets. Since then
 * some may have been added or deleted, so their own list counts once it is loaded.
 */
export const useTotal = (kind: 'card' | 'deposit') =>
  useAppSelector(
    ({ card, deposit, widgets }) =>
      countAccounts(kind === 'card' ? card.allCards : deposit.allDeposits) ?? widgets.details[kind]?.total,
  );

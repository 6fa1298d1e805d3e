import { ISSUE_CARD_STATUS } from '@/core/constants/cards';
import { useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { countAccounts } from '@/core/util/countAccounts';

const isMade = ({ status }: Card) => status?.name !== ISSUE_CARD_STATUS.sending;

/**
 * From how many cards or deposits the customer can choose for Home. The bank tells it at the sign-in, with the list of
 * widgets. Since then some may have been added or deleted, so their own list counts once it is loaded.
 */
export const useTotal = (kind: 'card' | 'deposit') =>
  useAppSelector(
    ({ card, deposit, widgets }) =>
      (kind === 'card' ? countAccounts(card.allCards, isMade) : countAccounts(deposit.allDeposits)) ??
      widgets.details[kind]?.total,
  );

import { AccountHead, DaySkeleton, MenusSkeleton } from '@/components';
import { useAppSelector, type RootState } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import { checkSelvanePattern, findSelvaneCardType } from '@/core/util/cards/faces';
import { CardSkeleton } from './CardFace';
import { CreditSkeleton } from './credit/CreditFigures';
import { awaitsActivation } from './menus';

/** The lists that have led to this page know the card's number, which tells its kind. */
const listed =
  (cardID: Id) =>
  ({ card: { allCards, data } }: RootState) => {
    const cards = 'otherItems' in allCards ? [...allCards.favoriteItems, ...allCards.otherItems] : data?.cardList;
    return cards?.find(({ id }) => String(id) === String(cardID));
  };

const kindOf = ({ pan }: Card) => checkSelvanePattern(pan) && findSelvaneCardType(pan[6], pan[7]);

/** Has the shape of the page that the card will get. */
export const CardPlaceholder = ({ cardID }: { cardID: Id }) => {
  const card = useAppSelector(listed(cardID));
  const kind = card ? kindOf(card) : 'mainCard';
  const isActive = !card || !awaitsActivation(card);
  if (kind === 'creditCard' && isActive) {
    return (
      <>
        <CreditSkeleton />
        <DaySkeleton />
      </>
    );
  }

  const hasDeposit = isActive && (kind === 'mainCard' || kind === 'cashCard' || kind === 'mirvoCards');
  return (
    <>
      {hasDeposit ? (
        <AccountHead loading picture={<CardSkeleton />} />
      ) : (
        <AccountHead picture={<CardSkeleton />}>
          <MenusSkeleton />
        </AccountHead>
      )}
      {(hasDeposit || kind === 'bonCards') && <DaySkeleton />}
    </>
  );
};

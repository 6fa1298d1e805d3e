import { useCallback, useState } from 'react';
import { EmptyWidgets } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { ISSUE_CARD_STATUS } from '@/core/constants/cards';
import { useStillTrue } from '@/core/hooks/useCurrent';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { fetchCardWidget } from '@/core/statestore/card/fetchCards';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import { countAccounts } from '@/core/util/countAccounts';
import { hapticFeedback } from '@/core/util/device';
import { recordsIn } from '@/core/util/records';
import { CardFormSheet } from '@/features/cardaccounts';
import { Images } from '@/theme/images';
import { useWidgetLoad } from '../../frame/useWidgetLoad';
import { WidgetError } from '../../frame/WidgetError';
import { CardItem } from './CardItem';
import { CardPopup } from './CardPopup';
import { AddTile, CardWidgetSkeleton, Carousel } from './Carousel';
import { PendingCard } from './PendingCard';

const goToSort = () => {
  navigate(ROUTE_NAMES.sortEachWidget, { widgetName: 'card' });
  generatingAnalyticEvent(eventNames.widgetCardEdit);
};

/** The cards that the customer wants to see at home. */
export const CardWidget = () => {
  const dispatch = useAppDispatch();
  const data = useStillTrue(useAppSelector((state) => state.card.data));
  // The widget's own total dates from the sign-in; cards may have been added or deleted since.
  const total = useAppSelector(({ card, widgets }) => countAccounts(card.allCards) ?? widgets.details.card?.total ?? 0);
  const emptyMessage = useAppSelector((state) => state.widgets.defaultConfig.card?.emptyMessage);
  const { loading, reload } = useWidgetLoad(useCallback(() => dispatch(fetchCardWidget()), [dispatch]));
  const [held, hold] = useState<Id>();
  const [isAdding, setAdding] = useState(false);

  const goToCardDetails = (cardID: Id) => {
    hold(undefined);
    navigate(ROUTE_NAMES.cardDetails, { cardID });
    generatingAnalyticEvent(eventNames.widgetCard);
  };
  const openDetailsPopup = (cardID: Id) => {
    hapticFeedback();
    hold(cardID);
  };
  const goToAddCardScreen = () => {
    generatingAnalyticEvent(eventNames.widgetCardAdd);
    setAdding(true);
  };

  const draw = () => {
    if (!data) return loading ? <CardWidgetSkeleton /> : <WidgetError type="card" onRetry={() => void reload()} />;
    const cards = recordsIn(data.cardList).filter(({ pan }) => pan);
    const [pending] = recordsIn(data.pendingCards);
    if (!cards.length && !pending) {
      return (
        <EmptyWidgets
          imageSource={Images.emptyCard}
          height={46}
          emptyMessage={emptyMessage}
          button
          buttonLable="اضافه کردن کارت بانکی"
          onPress={goToAddCardScreen}
        />
      );
    }
    return (
      <Carousel>
        {pending?.status === ISSUE_CARD_STATUS.sending && <PendingCard cardImagePath={pending.cardImagePath} />}
        {cards.map((card) => (
          <CardItem
            key={card.id}
            card={card}
            onPress={() => goToCardDetails(card.id)}
            onLongPress={() => openDetailsPopup(card.id)}
            onEditPress={total > 1 ? goToSort : undefined}
          />
        ))}
        <AddTile onPress={goToAddCardScreen} />
      </Carousel>
    );
  };

  return (
    <>
      {draw()}
      {held !== undefined && (
        <CardPopup key={held} cardID={held} onDetails={goToCardDetails} onClose={() => hold(undefined)} />
      )}
      {isAdding && <CardFormSheet onClose={() => setAdding(false)} />}
    </>
  );
};

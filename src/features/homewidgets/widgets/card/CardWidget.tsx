import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyWidgets } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { ISSUE_CARD_STATUS } from '@/core/constants/cards';
import { useStillTrue } from '@/core/hooks/useCurrent';
import { useOverview } from '@/core/hooks/useOverview';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { fetchCardWidget } from '@/core/statestore/card/fetchCards';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import { hapticFeedback } from '@/core/util/device';
import { recordsIn } from '@/core/util/records';
import { CardFormSheet } from '@/features/cardaccounts';
import { Images } from '@/theme/images';
import { CARD_HEIGHT } from '@/theme/sizes';
import { Opening } from '../../frame/Opening';
import { useLazySheet } from '../../frame/useLazySheet';
import { useSteady } from '../../frame/useSteady';
import { WidgetError } from '../../frame/WidgetError';
import { useTotal } from '../useTotal';
import { CardDots, CardItem, hasDots } from './CardItem';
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
  const total = useTotal('card');
  const emptyMessage = useAppSelector((state) => state.widgets.defaultConfig.card?.emptyMessage);
  const { loading, reload } = useOverview(useCallback(() => dispatch(fetchCardWidget()), [dispatch]));
  const data = useSteady(useStillTrue(useAppSelector((state) => state.card.data)), loading);
  const [held, hold] = useState<Id>();
  const [isAdding, setAdding] = useState(false);
  const [openForm, isOpeningForm] = useLazySheet(CardFormSheet, () => setAdding(true));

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
    void openForm();
  };

  const draw = () => {
    if (!data) return loading ? <CardWidgetSkeleton /> : <WidgetError type="card" onRetry={() => void reload()} />;
    const cards = recordsIn(data.cardList).filter(({ pan }) => pan);
    const [pending] = recordsIn(data.pendingCards);
    // While the total isn't known, there may be cards that aren't shown.
    const choose = total === undefined || total > Math.min(cards.length, 1) ? goToSort : undefined;
    if (!cards.length && !pending) {
      return (
        <View>
          <EmptyWidgets
            imageSource={Images.emptyCard}
            height={46}
            emptyMessage={choose ? 'کارتی برای نمایش وجود ندارد.' : emptyMessage}
            button
            buttonLable="اضافه کردن کارت بانکی"
            onPress={goToAddCardScreen}
            style={styles.empty}
          />
          {choose && <CardDots onPress={choose} />}
          {isOpeningForm && <Opening />}
        </View>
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
            onEditPress={choose}
          />
        ))}
        <View>
          <AddTile onPress={goToAddCardScreen} isOpening={isOpeningForm} />
          {choose && !cards.some(hasDots) && <CardDots onPress={choose} />}
        </View>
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

const styles = StyleSheet.create({
  // As high as the placeholder before it.
  empty: { minHeight: CARD_HEIGHT, justifyContent: 'center' },
});

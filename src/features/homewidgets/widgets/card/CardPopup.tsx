import { useCallback, useEffect, useState } from 'react';
import { DetailsPopup, Modal } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { getCardDetail } from '@/core/statestore/card/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import { CardsApi } from '@/features/cardaccounts';
import { useCloseIfMissing } from '../useCloseIfMissing';
import { usePopupProps } from '../usePopupProps';
import { CARD_COPY_ACTIONS, CARD_MAIN_ACTIONS } from './actionTables';
import { changeColor } from './changeColor';

interface Props {
  cardID: Id;
  onDetails: (cardID: Id) => void;
  onClose: () => void;
}

interface LoadedProps extends Omit<Props, 'cardID'> {
  card: Card;
  onColor: (color: string) => void;
}

const ACTIONS = {
  main: CARD_MAIN_ACTIONS,
  copies: CARD_COPY_ACTIONS,
  star: CardsApi.addCardToFavorite,
  shareTitle: 'شماره کارت',
};

const Loaded = ({ card, onColor, onDetails, onClose }: LoadedProps) => (
  <DetailsPopup
    {...usePopupProps(card, ACTIONS, onClose)}
    type="card"
    title={card.pan}
    subtitle={card.owner}
    currentColor={card.color ?? undefined}
    getSelectedColor={onColor}
    onDetailsPress={() => onDetails(card.id)}
    card="این کارت"
    pan={card.pan}
  />
);

/** A card's details and actions. A chosen colour is saved only when the popup is closed without an action. */
export const CardPopup = ({ cardID, onDetails, onClose }: Props) => {
  const dispatch = useAppDispatch();
  const { data, loading, failed } = useLoad(
    useCallback(async () => (await CardsApi.getCardDetails(cardID)).data, [cardID]),
  );
  const card = data?.pan ? data : undefined;
  useEffect(() => void dispatch(getCardDetail(card ?? null)), [dispatch, card]);
  const [color, setColor] = useState<string>();

  useCloseIfMissing(card, { loading, failed }, onClose);

  const closeDetailsPopup = () => {
    onClose();
    if (card && color && color !== card.color) void dispatch(changeColor(card, color));
  };

  return (
    <Modal
      modalVisible
      accessibilityLabel="جزئیات کارت"
      onScreen
      onRequestClose={closeDetailsPopup}
      content={
        card ? (
          <Loaded card={card} onColor={setColor} onDetails={onDetails} onClose={onClose} />
        ) : (
          <DetailsPopup loading />
        )
      }
    />
  );
};

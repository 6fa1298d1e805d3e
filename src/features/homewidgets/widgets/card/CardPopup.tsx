import { useCallback, useEffect, useState } from 'react';
import { bindActions, DetailsPopup, Modal } from '@/components';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLoad } from '@/core/hooks/useLoad';
import { useLocked } from '@/core/hooks/useLocked';
import { useOwnAccount } from '@/core/hooks/useOwnAccount';
import { getCardDetail } from '@/core/statestore/card/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import { copyToClipBoard } from '@/core/util/clipboard';
import { CardsApi } from '@/features/cardaccounts';
import { useCloseIfMissing } from '../useCloseIfMissing';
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

const Loaded = ({ card, onColor, onDetails, onClose }: LoadedProps) => {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const isMounted = useIsMounted();
  const { transferFrom, transferTo, share } = useOwnAccount(card, 'شماره کارت');
  const { becomeFavorite, isSwitching } = useFavorite('card', card, CardsApi.addCardToFavorite);

  const closing = (action: () => void) => () => {
    onClose();
    action();
  };
  const favorite = useLocked(async () => {
    await becomeFavorite();
    // Another card's popup may be open by now.
    if (isMounted.current) onClose();
  });

  return (
    <DetailsPopup
      hasDetails
      type="card"
      title={card.pan}
      subtitle={card.owner}
      balance={card.currentBalance}
      shaba={card.shaba}
      branchName={card.branch?.name}
      branchCode={card.branch?.code}
      currentColor={card.color ?? undefined}
      getSelectedColor={onColor}
      onDetailsPress={() => onDetails(card.id)}
      mainActions={bindActions(
        CARD_MAIN_ACTIONS,
        { transferFrom: closing(transferFrom), transferTo: closing(transferTo), share, favorite },
        { favorite: isSwitching },
      )}
      secondaryAction={CARD_COPY_ACTIONS.map((row) => ({
        ...row,
        method: closing(() => copyToClipBoard(card[row.value] ?? '', row.message, 'bottom', card.owner, websiteUrl)),
      }))}
      card="این کارت"
      pan={card.pan}
      favorite={card.favorite}
    />
  );
};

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

import { useRef, useState } from 'react';
import {
  AccountBar,
  bindActions,
  BranchSheet,
  DetailModalSheet,
  InfoSheet,
  TitledSheet,
  type SheetHandle,
  type SheetRef,
} from '@/components';
import { CARD_STATUS } from '@/core/constants/cards';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useLocked } from '@/core/hooks/useLocked';
import { splitNumbers } from '@/core/util/accountNumbers';
import { CardsApi } from '../api';
import CardFormSheet from '../form/CardFormSheet';
import { CARD_OTHER_ACTIONS, CARD_SECONDARY_ACTIONS, JUST_MAIN_BANK_CARD_ACTIONS } from './actionTables';
import { BlockedNotice } from './BlockedNotice';
import { CardDeposit } from './CardDeposit';
import type { LoadedCard } from './useCardDetail';

/** The title bar of a card's page, the menu that its three dots open, and the sheets that this menu opens. */
export const CardBar = ({ card, isCurrent, amend, subtitle }: LoadedCard & { subtitle?: string }) => {
  const { favorite, becomeFavorite, isSwitching } = useFavorite('card', card, CardsApi.addCardToFavorite);
  const [isEditing, setEditing] = useState(false);
  const actions = useRef<SheetHandle>(null);
  const deposit = useRef<SheetHandle>(null);
  const branch = useRef<SheetHandle>(null);

  const dismiss = () => actions.current?.dismiss();
  const goOnTo = (next: SheetRef) => () => {
    dismiss();
    next.current?.present();
  };
  const edit = () => {
    dismiss();
    setEditing(true);
  };

  const switchFavorite = useLocked(async () => {
    if (await becomeFavorite()) amend({ favorite: !favorite });
    dismiss();
  });

  const number = splitNumbers(card.pan);
  return (
    <>
      {isCurrent && <AccountBar number={number} title={subtitle} onMorePress={() => actions.current?.present()} />}
      {isCurrent && card.status?.name === CARD_STATUS.block && <BlockedNotice />}
      <TitledSheet
        ref={actions}
        title={number}
        subtitle={card.owner}
        index={1}
        snapPoints={['40%', '60%']}
        contentContainerStyle={{ padding: 0 }}
      >
        <DetailModalSheet
          favorite={favorite}
          loading={isSwitching}
          secondaryActoins={bindActions(
            [...CARD_SECONDARY_ACTIONS, ...(card.isBankCard ? JUST_MAIN_BANK_CARD_ACTIONS : [])],
            { deposit: goOnTo(deposit), branch: goOnTo(branch) },
          )}
          otherActoins={bindActions(CARD_OTHER_ACTIONS, { favorite: switchFavorite, edit })}
        />
      </TitledSheet>
      <InfoSheet sheet={deposit} title="سپرده‌های متصل کارت">
        <CardDeposit accountNumber={card.accountNumber} owner={card.owner} />
      </InfoSheet>
      <BranchSheet sheet={branch} branch={card.branch} />
      {isEditing && (
        <CardFormSheet card={card} snapPoints={['80%']} onSaved={amend} onClose={() => setEditing(false)} />
      )}
    </>
  );
};

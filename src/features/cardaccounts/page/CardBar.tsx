import { useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  AccountBar,
  bindActions,
  DetailHeader,
  DetailModalSheet,
  Details,
  NewModalSheet,
  type SheetHandle,
} from '@/components';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useLocked } from '@/core/hooks/useLocked';
import { splitNumbers } from '@/core/util/accountNumbers';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { CardsApi } from '../api';
import CardFormSheet from '../form/CardFormSheet';
import { CARD_OTHER_ACTIONS, CARD_SECONDARY_ACTIONS, JUST_MAIN_BANK_CARD_ACTIONS } from './actionTables';
import { CardDeposit } from './CardDeposit';
import type { LoadedCard } from './useCardDetail';

type SheetRef = RefObject<SheetHandle | null>;

const InfoSheet = ({ sheet, title, children }: { sheet: SheetRef; title: string; children: ReactNode }) => (
  <NewModalSheet
    ref={sheet}
    index={0}
    snapPoints={['30%']}
    indicator={false}
    scrollable
    contentContainerStyle={Common.contentContainer}
    headerComponent={<DetailHeader title={title} onClose={() => sheet.current?.dismiss()} />}
  >
    {children}
  </NewModalSheet>
);

/** The bar of a card's page, the sheet behind its three dots, and those to which that leads. */
export const CardBar = ({ card, reload, amend, subtitle }: LoadedCard & { subtitle?: string }) => {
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

  // Both load the card again after a failure too: the bank may have made the change though its answer was lost.
  const switchFavorite = useLocked(async () => {
    if (await becomeFavorite()) amend({ favorite: !favorite });
    dismiss();
    void reload();
  });
  const endEditing = () => {
    setEditing(false);
    void reload();
  };

  const number = splitNumbers(card.pan);
  return (
    <>
      <AccountBar number={number} title={subtitle} onMorePress={() => actions.current?.present()} />
      <NewModalSheet
        ref={actions}
        index={1}
        snapPoints={['40%', '60%']}
        indicator={false}
        scrollable
        headerComponent={<DetailHeader title={number} subtitle={card.owner} onClose={dismiss} />}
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
      </NewModalSheet>
      <InfoSheet sheet={deposit} title="سپرده‌های متصل کارت">
        <CardDeposit accountNumber={card.accountNumber} owner={card.owner} />
      </InfoSheet>
      <InfoSheet sheet={branch} title="شعبه">
        <Details
          fontSize={FontSize.small}
          details={[
            { name: 'نام شعبه', value: card.branch?.name || '-' },
            { name: 'کد شعبه', value: String(card.branch?.code ?? '-') },
          ]}
        />
      </InfoSheet>
      {isEditing && <CardFormSheet card={card} snapPoints={['80%']} onSaved={amend} onClose={endEditing} />}
    </>
  );
};

import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ActionSheet, bindActions, DaySkeleton, type SheetHandle } from '@/components';
import { CARD_STATUS } from '@/core/constants/cards';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useOwnAccount } from '@/core/hooks/useOwnAccount';
import { goBack } from '@/core/navigation/navigation';
import { isAmount } from '@/core/util/money';
import { CardsApi } from '../api';
import { BalanceOptComponent } from '../balance/BalanceOptComponent';
import { BonCardInvoices, statementDays } from '../balance/BonCardInvoices';
import { CardBar } from './CardBar';
import { CardDetailsTemplate } from './CardDetailsTemplate';
import { LoadFailed } from './LoadFailed';
import { makeMainActions, type CardAction } from './menus';
import { SelvaneDaran } from './SelvaneDaran';
import { ActivateCard } from './status/ActivateCard';
import { ActivatePin } from './status/ActivatePin';
import { BlockCard } from './status/BlockCard';
import { refreshOnceActive } from './status/refreshOnceActive';
import { TransactionOptComponent } from './TransactionOptComponent';
import { useBonCard } from './useBonCard';
import type { LoadedCard } from './useCardDetail';

/** The actions on the page of a card that has been loaded, and their sheets. */
export const CardDetailsContainer = (loaded: LoadedCard) => {
  const { card, isCurrent, reload, refresh } = loaded;
  const navigation = useNavigation();
  const [balance, setBalance] = useState<number>();
  const [askedDays, setAskedDays] = useState<ReturnType<typeof statementDays>>();
  const bon = useBonCard(card, setBalance);
  const balanceSheet = useRef<SheetHandle>(null);
  const statementSheet = useRef<SheetHandle>(null);
  const blockSheet = useRef<SheetHandle>(null);
  const activationSheet = useRef<SheetHandle>(null);
  const pinSheet = useRef<SheetHandle>(null);
  const loyaltySheet = useRef<SheetHandle>(null);
  const confirmation = useRef<{ show(): void }>(null);

  const isMounted = useIsMounted();
  /** For a "WARM" card: the customer already has it, so its number needn't be typed. */
  const [reactivate, isActivating] = useLockedRequest(async () => {
    await CardsApi.activeCard(card.id, { pan: card.pan });
    await refreshOnceActive();
    if (isMounted.current) await reload();
  });

  const [deleteCard, isDeleting] = useLockedRequest(async () => {
    await CardsApi.deleteCard(card.id);
    if (navigation.isFocused()) goBack();
  });

  const refreshBon = () => {
    if (balance !== undefined) void bon.askBalance();
    return bon.statement.reload();
  };

  const menus = bindActions<CardAction>(makeMainActions(card), {
    ...useOwnAccount(card),
    balance: () => balanceSheet.current?.present(),
    statement: () => statementSheet.current?.present(),
    bonBalance: () => void bon.askBalance(),
    bonStatement: () => void refreshBon(),
    block: () => blockSheet.current?.present(),
    activate: () =>
      card.status?.name === CARD_STATUS.embossing ? activationSheet.current?.present() : void reactivate(),
    activePin: () => pinSheet.current?.present(),
    selvaneDaran: () => loyaltySheet.current?.present(),
    delete: () => confirmation.current?.show(),
  });

  const days = bon.statement.data ?? askedDays;
  const statement = days ? (
    <BonCardInvoices data={days} refreshMethod={bon.isBon ? refreshBon : undefined} />
  ) : bon.isExpected ? (
    <DaySkeleton />
  ) : (
    bon.statement.failed && <LoadFailed missing="تراکنش‌ها" retry={bon.statement.reload} />
  );
  const subtitle = [card.owner, card.isSelvaneDaranCard && 'طرح سلوان داران'].filter(Boolean).join(' - ');
  return (
    <>
      <CardBar {...loaded} subtitle={subtitle} />
      {isCurrent && (
        <CardDetailsTemplate
          card={card}
          menus={menus}
          balance={balance}
          isBusy={bon.isBusy || isActivating || isDeleting}
          statement={statement}
          onRefresh={refresh}
        />
      )}
      <BalanceOptComponent
        modalRef={balanceSheet}
        pan={card.pan}
        month={card.expireMonth}
        year={card.expireYear}
        getBalanceValue={setBalance}
      />
      <TransactionOptComponent
        modalRef={statementSheet}
        pan={card.pan}
        getTransactions={(rows, currentBalance) => {
          setAskedDays(statementDays(rows));
          if (balance !== undefined && isAmount(currentBalance)) setBalance(currentBalance);
        }}
      />
      <BlockCard modalRef={blockSheet} card={card} />
      <ActivateCard modalRef={activationSheet} card={card} />
      <ActivatePin modalRef={pinSheet} card={card} />
      {card.isSelvaneDaranCard && <SelvaneDaran modalRef={loyaltySheet} cardId={card.id} />}
      <ActionSheet
        getRef={(handle) => (confirmation.current = handle)}
        options={['حذف کارت', 'انصراف']}
        destructiveButtonIndex={0}
        cancelButtonIndex={1}
        functions={[deleteCard]}
      />
    </>
  );
};

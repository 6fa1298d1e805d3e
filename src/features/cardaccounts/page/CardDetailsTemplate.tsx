import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AccountHead,
  HorizontalMenu,
  Loading,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { TransactionsList } from '@/features/transactionhistory';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { BalanceComponent } from '../balance/BalanceComponent';
import { CardFace } from './CardFace';
import { awaitsActivation } from './menus';

interface Props {
  card: Card;
  menus: ComponentProps<typeof HorizontalMenu>['menus'];
  /** What a balance inquiry has found. */
  balance?: number;
  isBusy: boolean;
  /** The card's own statement, below that of its deposit. */
  children: ReactNode;
}

export const CardDetailsTemplate = ({ card, menus, balance, isBusy, children }: Props) => {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const { shaba, accountNumber }: Partial<Card> = awaitsActivation(card) ? {} : card;
  return (
    <View style={styles.fills}>
      <AccountHead
        picture={<CardFace card={card} />}
        shaba={shaba}
        balances={shaba ? [{ title: 'موجودی کل', amount: card.currentBalance, color: Colors.primary }] : []}
      >
        <HorizontalMenu
          menus={menus}
          color={Colors.primary}
          padding={SPACE_AROUND.small}
          marginLeft={SPACE_AROUND.small}
          pan={card.pan}
          shaba={shaba}
          owner={card.owner}
          siteName={websiteUrl ?? undefined}
        />
      </AccountHead>
      {balance !== undefined && <BalanceComponent balance={balance} />}
      {card.isBankCard && !!accountNumber && (
        <TourGuideAuxiliaryStep elementName={TourGuideElements.debitCardDetails.transactionsList}>
          <View style={styles.fills}>
            <TransactionsList accountNumber={accountNumber} />
          </View>
        </TourGuideAuxiliaryStep>
      )}
      {children}
      {isBusy && <Loading />}
      <TourGuideAuxiliary />
    </View>
  );
};

const styles = StyleSheet.create({
  fills: { flex: 1 },
});

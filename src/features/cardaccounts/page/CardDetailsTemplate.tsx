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
import { height } from '@/core/constants/device';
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
  /** The result of a balance inquiry. */
  balance?: number;
  isBusy: boolean;
  /** The card's own statement, shown below that of its deposit. */
  statement: ReactNode;
  /** Called when the statement of the card's deposit is pulled down. */
  onRefresh: () => unknown;
}

/** On a screen less high than this, two statements leave no space for the card's picture. */
const ROOM_FOR_ALL = 760;

export const CardDetailsTemplate = ({ card, menus, balance, isBusy, statement, onRefresh }: Props) => {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const { shaba, accountNumber }: Partial<Card> = awaitsActivation(card) ? {} : card;
  const hasDepositStatement = card.isBankCard && !!accountNumber;
  const hasPicture = height >= ROOM_FOR_ALL || !(hasDepositStatement && statement);
  return (
    <View style={styles.fills}>
      <AccountHead
        picture={hasPicture && <CardFace card={card} />}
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
      {hasDepositStatement && (
        <TourGuideAuxiliaryStep elementName={TourGuideElements.debitCardDetails.transactionsList}>
          <View style={statement ? styles.fillsMore : styles.fills}>
            <TransactionsList accountNumber={accountNumber} onRefresh={onRefresh} />
          </View>
        </TourGuideAuxiliaryStep>
      )}
      {statement && <View style={styles.fills}>{statement}</View>}
      {isBusy && <Loading />}
      <TourGuideAuxiliary />
    </View>
  );
};

const styles = StyleSheet.create({
  fills: { flex: 1 },
  // The deposit's statement is higher, since it has a footer.
  fillsMore: { flex: 1.4 },
});

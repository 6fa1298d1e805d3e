import { StyleSheet, View } from 'react-native';
import { AccountBar, AccountHead } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { CardDetailsContainer } from './CardDetailsContainer';
import { CardSkeleton } from './CardFace';
import { CreditCard } from './credit/CreditCard';
import { LoadFailed } from './LoadFailed';
import { hasCreditView } from './menus';
import { useCardDetail } from './useCardDetail';

const Page = ({ cardID }: { cardID: Id }) => {
  const { card, ...state } = useCardDetail(cardID);
  const { isCurrent, failed, reload } = state;
  const Body = card && hasCreditView(card) ? CreditCard : CardDetailsContainer;
  return (
    <>
      {!isCurrent && <AccountBar loading={!failed} />}
      {!isCurrent && !failed && <AccountHead loading picture={<CardSkeleton />} />}
      {failed && <LoadFailed title="اطلاعات کارت دریافت نشد." retry={reload} />}
      {/* An edit can change the number; the balance and statement of the old one must not stay under it. */}
      {card && <Body key={card.pan} card={card} {...state} />}
    </>
  );
};

/** One card's page. The navigator reuses an open route for another card, hence the key. */
export const CardDetails = ({ route: { params } }: ScreenProps<'cardDetails'>) => (
  <View style={styles.page}>
    <Page key={params.cardID} cardID={params.cardID} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});

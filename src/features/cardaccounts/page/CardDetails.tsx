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
  const { card, failed, reload, amend } = useCardDetail(cardID);
  if (card) {
    const Body = hasCreditView(card) ? CreditCard : CardDetailsContainer;
    // An edit can change the number; the balance and statement of the old one must not stay under it.
    return <Body key={card.pan} card={card} reload={reload} amend={amend} />;
  }
  return (
    <>
      <AccountBar loading={!failed} />
      {failed ? (
        <LoadFailed title="اطلاعات کارت دریافت نشد." retry={reload} />
      ) : (
        <AccountHead loading picture={<CardSkeleton />} />
      )}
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

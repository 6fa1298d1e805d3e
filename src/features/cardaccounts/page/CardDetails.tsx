import { StyleSheet, View } from 'react-native';
import { AccountBar } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { CardDetailsContainer } from './CardDetailsContainer';
import { CardPlaceholder } from './CardPlaceholder';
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
      {!isCurrent && !failed && <CardPlaceholder cardID={cardID} />}
      {failed && <LoadFailed missing="اطلاعات کارت" retry={reload} />}
      {/* Editing a card can change its number. The `key` then clears the old card's balance and statement. */}
      {card && <Body key={card.pan} card={card} {...state} />}
    </>
  );
};

/** The page of a card. If it is open and the navigator shows another card in it, the `key` resets it. */
export const CardDetails = ({ route: { params } }: ScreenProps<'cardDetails'>) => (
  <View style={styles.page}>
    <Page key={params.cardID} cardID={params.cardID} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});

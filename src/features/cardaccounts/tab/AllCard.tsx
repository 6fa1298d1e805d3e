/*
 * Reads the customer's cards through useAccountsTab and shows an error with a retry, the lists or
 * a skeleton. The bar of actions stays above all three, so its entries work without a list too.
 * Two of its actions open sheets that are mounted from the start and reached through refs, and the
 * third goes to another screen. The form for adding a card is instead mounted by local state.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import {
  ErrorWidgetContainer,
  RefreshControl,
  TourGuideAuxiliary,
  type SheetHandle,
  type TopTabProps,
} from '@/components';
import { CARD_STATUS } from '@/core/constants/cards';
import { BPMS_TYPES } from '@/core/constants/services';
import { useAccountsTab } from '@/core/hooks/useAccountsTab';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { fetchAllCards } from '@/core/statestore/card/fetchCards';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';
import { GiftCardInfo } from '../balance/GiftCardInfo';
import CardFormSheet from '../form/CardFormSheet';
import IssueCardActions from '../issue/chooser/IssueCardActions';
import { CardLists, CardListsSkeleton } from './CardLists';
import { CardTabActions } from './CardTabActions';

/** The Cards tab. */
export const AllCard = ({ navigation }: TopTabProps) => {
  const header = useAppSelector((state) => state.app.heightHeader);
  const tabBar = useAppSelector((state) => state.app.heightTabBar);
  const { list, failed, reload, pull } = useAccountsTab({
    kind: 'card',
    stored: useAppSelector((state) => state.card.allCards),
    fetchList: fetchAllCards,
    // A card without a status, or with one that has no name, counts as active; a name other than
    // CARD_STATUS.active gives false.
    isActive: ({ status }) => (status?.name ?? CARD_STATUS.active) === CARD_STATUS.active,
    navigation,
  });
  const giftSheet = useRef<SheetHandle>(null);
  const issueSheet = useRef<SheetHandle>(null);
  // The form exists only while this is true, so whatever state it holds is gone once it closes.
  const [isAdding, setAdding] = useState(false);

  // CardTabActions calls these by the action name of the pressed entry, so the keys have to match
  // its table.
  const actionPress = {
    issueCard: () => issueSheet.current?.present(),
    giftCardInvoices: () => giftSheet.current?.present(),
    creditCardRequest: () => navigate(ROUTE_NAMES.bpms, { ...BPMS_TYPES.CREDIT_CARD }),
  };

  // A failure takes precedence over a list that is still held. Without a failure, an absent list
  // gives the skeleton, while a list with no cards still goes to CardLists.
  return (
    <>
      <TourGuideAuxiliary />
      <ScrollView
        style={{ marginTop: header + SPACE_AROUND.small }}
        contentContainerStyle={[styles.page, { paddingBottom: tabBar + SPACE_AROUND.large }]}
        refreshControl={<RefreshControl {...pull} />}
      >
        <CardTabActions actionPress={actionPress} />
        {failed && <ErrorWidgetContainer missing="فهرست کارت‌ها" getData={reload} style={styles.failure} />}
        {!failed && (list ? <CardLists list={list} onAddPress={() => setAdding(true)} /> : <CardListsSkeleton />)}
      </ScrollView>
      <GiftCardInfo modalRef={giftSheet} />
      <IssueCardActions modalRef={issueSheet} />
      {isAdding && <CardFormSheet snapPoints={['100%']} onClose={() => setAdding(false)} />}
    </>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SPACE_AROUND.large, padding: SPACE_AROUND.medium },
  failure: { minHeight: 200 },
});

import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  EmptyWidgets,
  ErrorWidgetContainer,
  IsAllowed,
  Loading,
  TitledSheet,
  TourGuideAuxiliary,
  TourGuideElements,
  type SheetHandle,
  type SheetRef,
} from '@/components';
import { BPMS_TYPES } from '@/core/constants/services';
import { useLoad } from '@/core/hooks/useLoad';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { TAVORO_URL } from '@/core/settings';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { CardIssueApi } from '../api';
import { ISSUE_ACTIONS, ISSUE_PERMISSIONS } from '../constants';
import { depositsIn } from '../depositsIn';
import type { CardIssueType } from '../types';
import { IssueCardItems } from './IssueCardItems';
import { RejectMirvoCard, type Rejection } from './RejectMirvoCard';

const loadTypes = async () =>
  recordsIn((await CardIssueApi.getCardIssueList()).data.cardIssueTypes).map((row) => ({
    ...row,
    key: row.cardType,
    iconPath: row.iconPath ? TAVORO_URL + row.iconPath : undefined,
  }));

const Chooser = ({ modalRef }: { modalRef: SheetRef }) => {
  const { data: types = [], loading, failed, reload } = useLoad(loadTypes);
  const rejectSheet = useRef<SheetHandle>(null);
  const [rejection, setRejection] = useState<Rejection>();
  const closings = useRef(0);
  const close = () => modalRef.current?.dismiss();

  const [inquire, isInquiring] = useLockedRequest(async (item: CardIssueType) => {
    const before = closings.current;
    const { data } = await CardIssueApi.inquiryCardIssueRequest({ type: item.cardType }).catch((error: unknown) => {
      if (closings.current === before) close();
      throw error;
    });
    // If the customer has closed the sheet meanwhile, they no longer want this card, even if the sheet is open again.
    if (closings.current !== before || !modalRef.current?.isOpen()) return;
    close();
    if (data?.openAccountSubTypes?.length) {
      setRejection({ ...data, title: item.title });
      return rejectSheet.current?.present();
    }
    navigate(ROUTE_NAMES.issueCards, { ...item, deposits: depositsIn(data) });
  });

  const onActionPress = (item: CardIssueType) => {
    if (isInquiring) return;
    if (item.cardType === ISSUE_ACTIONS.giftCard) {
      close();
      navigate(ROUTE_NAMES.issueGiftCard, item);
    } else if (item.cardType === ISSUE_ACTIONS.creditCard) {
      const form = BPMS_TYPES.CREDIT_CARD;
      close();
      navigate(ROUTE_NAMES.bpms, { ...item, id: item.id ?? form.id, type: item.type ?? form.type });
    } else void inquire(item);
  };

  const groups = [types.filter(({ topCard }) => topCard), types.filter(({ topCard }) => !topCard)];

  return (
    <>
      <TitledSheet
        ref={modalRef}
        snapPoints={['100%']}
        title="صدور کارت"
        subtitle="نوع کارت مورد نظر خود را انتخاب کنید."
        backgroundColor={Colors.background}
        onChange={(index) => index === 0 && failed && !loading && void reload()}
        onDismiss={() => {
          closings.current += 1;
        }}
      >
        <TourGuideAuxiliary
          screen={ROUTE_NAMES.depositAndCardTabs.cards}
          tourKey={TourGuideElements.cards.issueCardActionsModal.tourKey}
        />
        {groups.map(
          (items, index) =>
            items.length > 0 && <IssueCardItems key={index} items={items} onActionPress={onActionPress} />,
        )}
        {failed && !types.length && !loading && (
          <ErrorWidgetContainer missing="انواع کارت" getData={reload} style={styles.failure} />
        )}
        {!(types.length || failed || loading) && (
          <EmptyWidgets imageSource={Images.emptyCard} emptyMessage="کارتی برای صدور وجود ندارد." />
        )}
        {(loading || isInquiring) && <Loading />}
      </TitledSheet>
      <RejectMirvoCard modalRef={rejectSheet} {...rejection} />
    </>
  );
};

/**
 * The sheet in which a type of card to order is chosen. It isn't rendered without the permission to order any, and
 * `modalRef` then stays empty.
 */
const IssueCardActions = ({ modalRef }: { modalRef: SheetRef }) => (
  <IsAllowed mustHave={ISSUE_PERMISSIONS} some>
    <Chooser modalRef={modalRef} />
  </IsAllowed>
);

export default IssueCardActions;

const styles = StyleSheet.create({
  failure: { minHeight: 200 },
});

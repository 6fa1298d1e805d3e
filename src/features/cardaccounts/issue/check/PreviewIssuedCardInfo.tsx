import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Details,
  FlatListHeader,
  FormLayout,
  GeneralInfoBox,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type SheetHandle,
} from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { goHome } from '@/core/navigation/goHome';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { mayBeDone } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { CardIssueApi } from '../api';
import { DesignPicture, GiftCardTemplate } from '../DesignPicture';
import { issueStyles } from '../styles';
import { ConfirmationModal } from './ConfirmationModal';
import { detailsOf, generateBodyApi, isGift } from './order';

/** Tells the customer to look at the list of cards too, since a card without a fee doesn't appear in the statement. */
const HOW_TO_CHECK = 'لطفا قبل از تکرار درخواست، فهرست کارت‌های خود و صورتحساب سپرده را بررسی کنید.';

/** The final check before a card is ordered and paid for. */
export const PreviewIssuedCardInfo = ({ route: { params } }: ScreenProps<'issuedCardPreview'>) => {
  const mayReissue = useAppSelector((state) => mayBeDone(PERMISSION_KEYS.REISSUE_CARD, state.user.permissions));
  const warning = useRef<SheetHandle>(null);
  const title = params.firstPageTitle || 'صدور کارت';
  const design = params.previewInfo.selectedTemplate;
  const Picture = isGift(params) ? GiftCardTemplate : DesignPicture;

  const leave = () => {
    warning.current?.dismiss();
    navigate(ROUTE_NAMES.tabScreens, { screen: 'Card', params: { screen: ROUTE_NAMES.depositAndCardTabs.cards } });
  };

  const issue = () =>
    sendMoney(CardIssueApi.createCardIssueRequest(generateBodyApi(params)), {
      onAnswered: () => {
        leave();
        showToast(title, 'درخواست صدور کارت با موفقیت ثبت شد.', 'info');
      },
      onUnknown: goHome,
      howToCheck: HOW_TO_CHECK,
    });
  const checkReissue = () => (mayReissue ? warning.current?.present() : issue());

  return (
    <FormLayout title={`بررسی نهایی ${title}`} final buttonLabel="تایید و صدور کارت" onPress={checkReissue}>
      {!!params.confirmPageInfo && (
        <GeneralInfoBox scale={0.8} message={params.confirmPageInfo} style={issueStyles.info} />
      )}
      {design && <Picture imageUrl={design.imageUrl} title={design.title} />}
      <TourGuideAuxiliaryStep elementName={TourGuideElements.issuedCardPreview.preview} maskOffset={20}>
        <View style={[Common.shadow, styles.card]}>
          <FlatListHeader title="مشخصات کارت درخواستی" marginLeft={0} />
          <View style={styles.rows}>
            <Details details={detailsOf(params)} />
          </View>
        </View>
      </TourGuideAuxiliaryStep>
      <ConfirmationModal modalRef={warning} onSubmit={issue} onCancel={leave} />
    </FormLayout>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: ROUND.medium, backgroundColor: Colors.light },
  rows: { paddingHorizontal: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
});

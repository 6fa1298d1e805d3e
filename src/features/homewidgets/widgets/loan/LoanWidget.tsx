/*
 * Shows the latest loan request as a card, or an invitation to make one, and opens the page that
 * goes with what is shown. `LoanWidgetLayout` decides once, from the contents of `loan`, and uses
 * that decision both for the drawing and for the target of a press. The service's id and type go
 * along to either page.
 */
import { StyleSheet, View } from 'react-native';
import { Bar, CustomImage, CustomText, GreenTitle, LocalTag, Press } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import { miladitoShamsi, type ServerDate } from '@/core/util/dates';
import { requestStatusLook, type ProductInfo } from '@/features/loanrequests';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { WidgetLayout } from '../../frame/WidgetLayout';

/** The customer's latest loan request. Without `loan` it holds the texts that invite the customer to make one. */
interface LoanItem {
  /**
   * A request shows its id after the title. An id of 0 is shown too, since only null and undefined
   * give way to the general text.
   */
  id?: Id | null;
  loan?: { title?: string | null; config?: { info?: ProductInfo | null } | null } | null;
  /**
   * Used in both states: as the heading of the invitation, and as the second choice for a request
   * whose `loan` has no title.
   */
  title?: string | null;
  description?: string | null;
  createdDate?: ServerDate;
  status?: string | null;
  currentStep?: { title?: string | null } | null;
}

interface LoanData {
  item?: LoanItem | null;
  /**
   * The steps are handed to the form as they came; nothing here reads them.
   */
  service?: { steps?: unknown[] } | null;
  /** The id of the loan service. */
  id?: Id;
  type?: string;
}

const Invitation = ({ item }: { item?: LoanItem | null }) => (
  <>
    <CustomImage source={Images.coins} width={120} height={80} style={styles.coins} />
    <View style={styles.invitation}>
      <CustomText textMessage={item?.title || 'درخواست تسهیلات'} />
      <CustomText
        {...SmallPrint}
        textMessage={item?.description || 'تسهیلات آنلاین تا ۵۰ میلیون ریال'}
        color={Colors.lightDark}
      />
    </View>
  </>
);

/**
 * The first title that isn't empty wins: the loan's, then the item's, then a general word. With
 * the loan title "A" and id 12 the heading is "A - 12". The tag is drawn only when the current
 * step has a title.
 */
const Request = ({ item: { id, loan, title, createdDate, status, currentStep } }: { item: LoanItem }) => {
  // The icon goes to the heading and the colour to the tag, so both follow from the same status.
  const { icon, color } = requestStatusLook(status);
  return (
    <>
      <GreenTitle
        title={`${loan?.title || title || 'درخواست'} - ${id ?? 'تسهیلات آنلاین'}`}
        titleColor={Colors.dark}
        maxlimitTitle={60}
        subtitle={miladitoShamsi(createdDate, 'dddd jD jMMMM jYYYY')}
        icon={icon}
        textStyle={styles.texts}
      />
      {!!currentStep?.title && (
        <LocalTag label={currentStep.title} color={color} fontSize={FontSize.xxSmall} style={styles.step} />
      )}
    </>
  );
};

/**
 * `item` may be missing altogether. The invitation then uses its own texts.
 */
export const LoanWidgetLayout = ({ data: { item, service, id, type } }: { data: LoanData }) => {
  // An empty `loan` object counts as no request, just like null: `{}` has 0 keys and gives the
  // invitation, while `{ title: "A" }` has 1 and gives the request. The `?? {}` is needed because
  // `Object.keys` throws on null.
  const request = item && Object.keys(item.loan ?? {}).length > 0 ? item : null;
  // A new request begins with the choice of a product.
  const open = () =>
    request
      ? navigate(ROUTE_NAMES.bpmsForm, {
          data: request,
          id,
          info: request.loan?.config?.info,
          steps: service?.steps,
          type,
        })
      : navigate(ROUTE_NAMES.bpms, { id, type });
  return (
    <Press onPress={open} style={styles.card}>
      {request ? <Request item={request} /> : <Invitation item={item} />}
    </Press>
  );
};

/**
 * It shares the card's style with the loaded widget, including the minimum height, so the place is
 * held while the data are loading.
 */
const LoanWidgetSkeleton = () => (
  <View style={[styles.card, styles.waiting]}>
    <Bar width={32} height={32} radius={16} />
    <View style={styles.bars}>
      <Bar width="50%" height={12} />
      <Bar width={107} height={12} />
    </View>
  </View>
);

export const LoanWidget = () => (
  <WidgetLayout<LoanData> type={WIDGETS_TYPES.LOAN} Content={LoanWidgetLayout} Skeleton={LoanWidgetSkeleton} />
);

const styles = StyleSheet.create({
  card: {
    ...Common.cardContainer,
    justifyContent: 'center',
    minHeight: 92,
    paddingTop: INNER_CARD_SPACE.large,
    paddingBottom: INNER_CARD_SPACE.large,
    overflow: 'hidden',
  },
  coins: { position: 'absolute', bottom: 0, end: -20 },
  invitation: { marginEnd: 90 },
  texts: { flex: 1 },
  step: { alignSelf: 'flex-end' },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.large },
  bars: { flex: 1, gap: INNER_CARD_SPACE.xSmall },
});

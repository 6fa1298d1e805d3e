/*
 * Filters a fixed table of entries by the customer's permissions and draws the remaining ones as
 * buttons in a row. The table also determines the type of the props: the caller supplies one
 * handler for each action name, and a press calls the handler of its entry. Each button is wrapped
 * in a step of the tour, under the element that the table gives.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Press, Svg, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { ISSUE_PERMISSIONS } from '../issue/constants';

const tour = TourGuideElements.cards;

/** An entry is shown if the customer has at least one of its permissions. */
const ENTRIES = [
  {
    action: 'issueCard',
    title: 'صدور کارت',
    icon: 'CardIssue',
    permissions: ISSUE_PERMISSIONS,
    tourElement: tour.issueCard,
  },
  {
    action: 'giftCardInvoices',
    title: 'موجودی کارت هدیه',
    icon: 'GiftCard',
    permissions: [PERMISSION_KEYS.GET_GIFT_CARD_STATEMENTS],
    tourElement: tour.giftCardDetails,
  },
  {
    action: 'creditCardRequest',
    title: 'درخواست‌ها',
    icon: 'creditCard',
    permissions: [PERMISSION_KEYS.CREATE_CREDIT_CARD_ISSUE_REQUEST],
    tourElement: tour.creditCard,
  },
] as const;

/**
 * Derived from ENTRIES, where `as const` keeps the action names as literals. A new entry therefore
 * doesn't compile until the caller has a handler for it.
 */
interface Props {
  actionPress: Record<(typeof ENTRIES)[number]['action'], () => void>;
}

/** The bar above the cards, with what the customer is allowed to do. */
export const CardTabActions = ({ actionPress }: Props) => {
  const held = useAppSelector((state) => state.user.permissions);
  // With two permissions in an entry, one that mayBeDone accepts is enough. An entry with an empty
  // list would never be shown, since `some` gives false for it.
  const entries = ENTRIES.filter(({ permissions }) => permissions.some((permission) => mayBeDone(permission, held)));
  // Otherwise a bar without entries would still show its padding, background and shadow.
  if (!entries.length) return null;
  return (
    <View style={[Common.shadow, styles.bar]}>
      {entries.map(({ action, title, icon, tourElement }) => (
        <TourGuideAuxiliaryStep key={action} elementName={tourElement}>
          <Press onPress={actionPress[action]} style={styles.entry}>
            <Svg name={icon} size={24} color={Colors.primary} />
            <CustomText textMessage={title} fontSize={FontSize.xSmall} centred />
          </Press>
        </TourGuideAuxiliaryStep>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    columnGap: INNER_CARD_SPACE.xSmall,
    paddingVertical: INNER_CARD_SPACE.xSmall,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  entry: {
    flex: 1,
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
    paddingVertical: INNER_CARD_SPACE.xSmall,
  },
});

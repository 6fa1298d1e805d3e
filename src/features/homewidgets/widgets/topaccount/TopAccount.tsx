import { StyleSheet, View } from 'react-native';
import { Avatar, Bar, BarLine, CustomText, Press, SidewaysScroll } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppDispatch } from '@/core/statestore/store';
import { getTransferTo, getTransferToShaba } from '@/core/statestore/transfer/actions';
import type { Contact, DestinationOwner } from '@/core/types/contact';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { useTileWidth } from '../../tile/useTileWidth';
import { ContactNumberMenu } from './ContactNumberMenu';

const AVATAR = 50;
/** A quarter of the width inside the card's padding. */
const useCellWidth = () => (2 * useTileWidth() + SPACE_AROUND.medium - 2 * INNER_CARD_SPACE.large) / 4;

const Holder = ({ owner, avatarId, contacts }: DestinationOwner) => {
  const dispatch = useAppDispatch();
  const cell = [styles.cell, { width: useCellWidth() }];
  const options = recordsIn(contacts).filter(({ number }) => number);
  const [first] = options;
  const name = owner || 'بدون نام';

  const transferToSelectedContact = (contact: Contact) => {
    const destination = { ...contact, avatarId, fullName: owner ?? contact.fullName };
    dispatch(contact.contactType === CONTACT_TYPE.iban ? getTransferToShaba(destination) : getTransferTo(destination));
    navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer, params: { destination } });
    generatingAnalyticEvent(eventNames.widgetContact);
  };

  const face = (
    <>
      <Avatar avatarId={avatarId} size={AVATAR} svgSize={32} originSize={200} color={Colors.lightDark} />
      <CustomText textMessage={name} fontSize={FontSize.xxSmall} numberOfLines={2} centred />
    </>
  );
  return options.length > 1 ? (
    <ContactNumberMenu {...{ options, avatarId }} owner={name} onOptionPress={transferToSelectedContact} style={cell}>
      {face}
    </ContactNumberMenu>
  ) : (
    <Press onPress={first && (() => transferToSelectedContact(first))} style={cell}>
      {face}
    </Press>
  );
};

const TopAccountEmpty = () => (
  <CustomText
    textMessage="هیچ حساب پر استفاده‌ای در حال حاضر ندارید."
    fontSize={FontSize.xxSmall}
    style={styles.empty}
    centred
  />
);

const TopAccountTemplate = ({ data }: WidgetContent<DestinationOwner[]>) => {
  const holders = recordsIn(data);
  if (!holders.length) return <TopAccountEmpty />;
  return (
    <View style={[Common.cardContainer, styles.card]}>
      <SidewaysScroll bounces={false}>
        {holders.map((holder, index) => (
          // The key contains the name, so that after a reload an open menu can't show another person's numbers.
          <Holder key={`${index}-${holder.owner}`} {...holder} />
        ))}
      </SidewaysScroll>
    </View>
  );
};

const TopAccountSkeleton = ({ total = 0 }: { total?: number }) => {
  const width = useCellWidth();
  return (
    <View style={[Common.cardContainer, styles.card, styles.waiting]}>
      {Array.from({ length: total }, (_, index) => (
        <View key={index} style={[styles.cell, { width }]}>
          <Bar width={AVATAR} height={AVATAR} radius={AVATAR / 2} />
          <BarLine start={[40, FontSize.xxSmall]} />
        </View>
      ))}
    </View>
  );
};

/** The people to whom the customer sends money most often. A press starts a transfer. */
export const TopAccount = () => (
  <WidgetLayout type={WIDGETS_TYPES.TOP_ACCOUNT} Content={TopAccountTemplate} Skeleton={TopAccountSkeleton} />
);

const styles = StyleSheet.create({
  card: { minHeight: 100, paddingTop: INNER_CARD_SPACE.xSmall },
  waiting: { flexDirection: 'row', overflow: 'hidden' },
  cell: {
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    paddingVertical: INNER_CARD_SPACE.xSmall,
    paddingHorizontal: INNER_CARD_SPACE.xxxSmall,
    borderRadius: ROUND.small,
  },
  empty: { padding: INNER_CARD_SPACE.small },
});

/*
 * Draws a pressable card that leads to sending or to receiving a gift. The caller picks the card
 * by a key of one table, which supplies its permission, icon and texts, and passes in what a press
 * does, so the card keeps no state and doesn't navigate by itself. The whole card, press area
 * included, is a child of `IsAllowed`, which gets the permission of the chosen action.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage, CustomText, Divider, IsAllowed, Press, Svg } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';

/**
 * The key also becomes part of the test ID, so `send` gives `gift-send`, and renaming a key
 * changes that ID.
 */
const ACTIONS = {
  send: {
    permission: PERMISSION_KEYS.SEND_DIGITAL_PRESENT,
    image: Images.giftSendIcon,
    title: 'ارسال هدیه',
    desc: 'می‌خواهید کسی را خوشحال کنید؟ همین حالا برایش هدیه بفرستید.',
  },
  receive: {
    permission: PERMISSION_KEYS.RECEIVE_DIGITAL_PRESENT,
    image: Images.giftReceiveIcon,
    title: 'دریافت هدیه',
    desc: 'کسی برای شما هدیه فرستاده؟ کد آن را وارد کنید تا برایتان فعال شود.',
  },
};

interface Props {
  /**
   * Derived from the table, so a new entry is accepted here without another edit.
   */
  action: keyof typeof ACTIONS;
  onActionPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const GiftActionCard = ({ action, onActionPress, style }: Props) => {
  const { permission, image, title, desc } = ACTIONS[action];
  return (
    <IsAllowed mustHave={permission}>
      <Press testID={`gift-${action}`} onPress={onActionPress} style={[styles.card, style]}>
        <View style={styles.head}>
          <CustomImage source={image} width={24} height={24} />
          <CustomText textMessage={title} style={styles.title} />
          <Svg name="ArrowLeft" size={20} color={Colors.button} />
        </View>
        <Divider left={0} />
        <CustomText textMessage={desc} thin fontSize={FontSize.xxSmall} />
      </Press>
    </IsAllowed>
  );
};

const styles = StyleSheet.create({
  card: {
    ...Common.cardContainer,
    gap: INNER_CARD_SPACE.medium,
    paddingHorizontal: INNER_CARD_SPACE.medium,
    paddingBottom: INNER_CARD_SPACE.medium,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  title: { flex: 1 },
});

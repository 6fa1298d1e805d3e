/*
 * Renders the code of a sent gift as a button that shares it, with a sentence below. Both follow
 * the gift's status: the code appears only while the gift is pending, and `stateText` picks the
 * sentence unless the caller passes one. The prefix from the store is put in front for display
 * only, since sharing gets the gift itself.
 */
import { StyleSheet } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { rials } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { GIFT_STATUS } from '../constants';
import { nameOf, shareGiftCode } from '../messages';
import type { Gift } from '../types';

function stateText(gift: Gift) {
  const amount = rials(gift.amount);
  const number = gift.presentReceiverPhoneNumber ?? '';
  // `||` rather than `??`, so an empty name also falls back to the general word for a receiver.
  const receiver = nameOf(gift.receiverUser) || 'گیرنده';
  switch (gift.status) {
    case GIFT_STATUS.PENDING:
      return `هدیه شما با مبلغ ${amount} هنوز توسط شماره ${number} باز نشده است.`;
    case GIFT_STATUS.ACTIVATED:
      return `هدیه شما با مبلغ ${amount} توسط ${receiver} باز شد، دیده شد، خیلی پسندیده شد.`;
    case GIFT_STATUS.EXPIRED:
      return `${receiver} با شماره‌ی ${number} هدیه رو باز نکرد و مبلغ ${amount.replaceAll('٬', '')} به حساب شما برگشت.`;
    // Any other status has no sentence, and the component then leaves the text line out.
    default:
      return undefined;
  }
}

/** The code of a sent gift while it can be used, and a sentence about the gift, by default about its status. */
export const GiftDetailContent = ({ gift, text = stateText(gift) }: { gift: Gift; text?: string }) => {
  const prefix = useAppSelector((state) => state.digitalGift.digitalPresent.prefix) ?? '';
  // False, undefined and an empty string all hide the button. With the prefix 'TG-', the code
  // 'ab1c2' is shown as 'TG-AB1C2'.
  const code = gift.status === GIFT_STATUS.PENDING && gift.presentActivationCode?.toUpperCase();
  return (
    <>
      {code ? (
        <Press testID="gift-code" onPress={() => void shareGiftCode(gift)} style={styles.code}>
          {/* Not in one of the app's fonts, which draw Latin digits as Persian ones. */}
          <CustomText
            textMessage={prefix + code}
            fontSize={24}
            color={Colors.primary}
            hasFontFamily={false}
            writingDirection="ltr"
            style={styles.letters}
          />
          <Svg name="Upload" size={20} color={Colors.primary} />
        </Press>
      ) : null}
      {text ? <CustomText textMessage={text} centred /> : null}
    </>
  );
};

const styles = StyleSheet.create({
  code: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: INNER_CARD_SPACE.xSmall },
  letters: { flexShrink: 1 },
});

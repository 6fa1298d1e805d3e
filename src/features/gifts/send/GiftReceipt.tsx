/*
 * Shows the gift that was just issued and lets the customer share its code or go home. It loads
 * nothing: all the data come from the receiptDetail that GiftConfirm passes on. The animation
 * appears only if the gift has an activation code, while the details and the hint get the gift in
 * either case.
 */
import { StyleSheet } from 'react-native';
import { ChequeLayout, FormContainer, Lottie } from '@/components';
import { useNoWayBack } from '@/core/hooks/useNoWayBack';
import { goHome } from '@/core/navigation/goHome';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { rials } from '@/core/util/money';
import { Animations } from '@/theme/animations';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { shareGiftCode } from '../messages';
import { AnimationGift } from '../parts/AnimationGift';
import { BarcodeHint } from '../parts/BarcodeHint';
import { GiftDetailContent } from '../parts/GiftDetailContent';

/**
 * The size of the animation at the top. Half of it, 60, is how far the mark is raised above the
 * card, and is also the top padding of page and card, so the mark straddles the card's edge
 * without covering the content.
 */
const MARK = 120;

export function GiftReceipt({ route: { params } }: ScreenProps<'giftReceipt'>) {
  // Takes the animation's file out, so that sharing and the details get the plain gift. It is
  // merged into the template for AnimationGift only.
  const { lottieFile, ...gift } = params.receiptDetail;
  // The gift is paid for by now, so the customer shouldn't return to the sending steps.
  useNoWayBack();

  return (
    <ChequeLayout
      title="هدیه شما آماده است!"
      hasCancelPress={goHome}
      button
      buttonLabel="ارسال هدیه"
      primaryIcon="Upload"
      onPress={() => shareGiftCode(gift)}
      hasSecondButton
      secondButtonIcon="Home"
      secondButtonAccessibilityLabel="خانه"
      onSecondPress={goHome}
      contentStyle={styles.page}
    >
      <FormContainer style={styles.card}>
        <Lottie source={Animations.transfer} autoPlay style={styles.mark} lottieStyle={styles.markSize} />
        {gift.presentActivationCode ? (
          <AnimationGift template={{ ...gift.presentTemplate, lottieFile }} gifTimeOut={0} />
        ) : null}
        <GiftDetailContent
          gift={gift}
          text={`هدیه شما با مبلغ ${rials(gift.amount)} برای شماره‌ی ${gift.presentReceiverPhoneNumber ?? ''} صادر شد.`}
        />
        <BarcodeHint gift={gift}>کد را با دکمه «ارسال هدیه» برای گیرنده بفرستید. یا روی</BarcodeHint>
      </FormContainer>
    </ChequeLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: MARK / 2 },
  card: { flexGrow: 1, gap: INNER_CARD_SPACE.medium, paddingTop: MARK / 2 },
  mark: { position: 'absolute', top: -MARK / 2, start: 0, end: 0, alignItems: 'center' },
  markSize: { width: MARK, height: MARK },
});

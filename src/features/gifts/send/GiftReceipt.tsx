import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button, FormContainer, Frame, GrayButton, GreenHeader, Lottie } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { getMoney } from '@/core/util/money';
import { back } from '@/platform/back';
import { Animations } from '@/theme/animations';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { shareGiftCode } from '../messages';
import { AnimationGift } from '../parts/AnimationGift';
import { BarcodeHint } from '../parts/BarcodeHint';
import { GiftDetailContent } from '../parts/GiftDetailContent';

const MARK = 120;

/** Beneath the receipt lie the steps of the gift that has just been paid. */
const ignoreBack = () => back.listen(() => true);

const goHome = () => navigate(ROUTE_NAMES.tabScreens, { screen: 'Home' });

export function GiftReceipt({ route: { params } }: ScreenProps<'giftReceipt'>) {
  const { lottieFile, ...gift } = params.receiptDetail;
  useFocusEffect(ignoreBack);

  return (
    <Frame
      bar={<GreenHeader headerTitle="هدیه شما آماده است!" hasCancel onCancelPress={goHome} />}
      scroll={{ contentContainerStyle: styles.page }}
      footer={
        <>
          <Button
            buttonLabel="ارسال هدیه"
            icon="Upload"
            onSubmit={() => shareGiftCode(gift)}
            wrapperStyle={styles.share}
          />
          <GrayButton icon="Home" iconSize={26} accessibilityLabel="خانه" onPress={goHome} style={styles.home} />
        </>
      }
    >
      <FormContainer style={styles.card}>
        <Lottie source={Animations.transfer} autoPlay style={styles.mark} lottieStyle={styles.markSize} />
        {gift.presentActivationCode ? (
          <AnimationGift template={{ ...gift.presentTemplate, lottieFile }} gifTimeOut={0} />
        ) : null}
        <GiftDetailContent
          gift={gift}
          text={`هدیه شما با مبلغ ${getMoney(gift.amount)} ریال برای شماره‌ی ${gift.presentReceiverPhoneNumber ?? ''} صادر شد.`}
        />
        <BarcodeHint gift={gift}>کد را با دکمه «ارسال هدیه» برای گیرنده بفرستید. یا روی</BarcodeHint>
      </FormContainer>
    </Frame>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: SPACE_AROUND.medium, paddingTop: MARK / 2 },
  card: { flexGrow: 1, gap: INNER_CARD_SPACE.medium, paddingTop: MARK / 2 },
  mark: { position: 'absolute', top: -MARK / 2, start: 0, end: 0, alignItems: 'center' },
  markSize: { width: MARK, height: MARK },
  share: { flex: 1 },
  home: { marginStart: SPACE_AROUND.medium, paddingHorizontal: SPACE_AROUND.medium },
});

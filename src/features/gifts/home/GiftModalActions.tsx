import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GreenTitle, IsAllowed, Press, Svg, TitledSheet, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { GiftActionCard } from '../parts/GiftActionCard';
import { GiftInquiryCodeModal } from '../receive/GiftInquiryCodeModal';

const { SEND_DIGITAL_PRESENT, RECEIVE_DIGITAL_PRESENT, HISTORY_DIGITAL_PRESENT } = PERMISSION_KEYS;

const HistoryRow = ({ onPress }: { onPress: () => void }) => (
  <Press testID="history" onPress={onPress} style={styles.history}>
    <GreenTitle
      icon="GiftHistory"
      iconColor={Colors.primary}
      title="تاریخچه"
      titleColor={Colors.dark}
      subtitle="خلاصه‌ای از هدیه‌های ارسالی و دریافتی را یکجا ببینید."
      style={styles.wide}
      textStyle={styles.wide}
    />
    <Svg name="ArrowLeft" size={20} color={Colors.button} />
  </Press>
);

/** The menu for sending and receiving gifts. Its parent opens it. */
export default function GiftModalActions({ getModalRef }: { getModalRef: (sheet: SheetHandle) => void }) {
  const sheet = useRef<SheetHandle>(null);
  const codeSheet = useRef<SheetHandle>(null);
  const leaveFor = (next: () => void) => {
    sheet.current?.dismiss();
    next();
  };

  return (
    <>
      <TitledSheet
        ref={sheet}
        getRef={getModalRef}
        snapPoints={['60%', '80%', '100%']}
        index={1}
        title="هدیه دیجیتال"
        backgroundColor={Colors.background}
      >
        <IsAllowed mustHave={[SEND_DIGITAL_PRESENT, RECEIVE_DIGITAL_PRESENT]} some>
          <View style={styles.cards}>
            <GiftActionCard
              action="send"
              onActionPress={() => leaveFor(() => navigate(ROUTE_NAMES.giftListAnimations))}
              style={styles.wide}
            />
            <GiftActionCard
              action="receive"
              onActionPress={() => leaveFor(() => codeSheet.current?.present())}
              style={styles.wide}
            />
          </View>
        </IsAllowed>
        <IsAllowed mustHave={HISTORY_DIGITAL_PRESENT}>
          <HistoryRow onPress={() => leaveFor(() => navigate(ROUTE_NAMES.giftHistory))} />
        </IsAllowed>
      </TitledSheet>
      <GiftInquiryCodeModal ref={codeSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: SPACE_AROUND.medium },
  wide: { flex: 1 },
  history: {
    ...Common.cardContainer,
    ...Common.rowDirection,
    paddingHorizontal: INNER_CARD_SPACE.medium,
    paddingBottom: INNER_CARD_SPACE.medium,
  },
});

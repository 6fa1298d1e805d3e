import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Lottie, Press, Svg } from '@/components';
import { darkenColor, readableOn } from '@/core/util/colors';
import type { Outcome } from '@/core/util/outcome';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

const TICK_SIZE = 120;
const MARK_SIZE = 80;
const MARKS = { FAILED: 'Error', UNKNOWN: 'Warning' } as const;

const WARNING_COLOR = readableOn(Colors.light, darkenColor(Colors.gold, 0.2));
const COLORS: Record<Outcome, string> = {
  SUCCESS: Colors.primary,
  FAILED: Colors.danger,
  UNKNOWN: WARNING_COLOR,
};

/** The animated tick. It overlaps the upper edge of the card, and plays again when it is pressed. */
const Tick = () => {
  const player = useRef<{ play(): void }>(null);
  return (
    <Press onPress={() => player.current?.play()} aria-label="موفق" style={styles.tick}>
      <Lottie
        source={Animations.transfer}
        autoPlay
        getRef={(handle) => (player.current = handle)}
        lottieStyle={styles.animation}
      />
    </Press>
  );
};

/** The top of a receipt, which says whether the payment was made. */
export const Verdict = ({ outcome, message, reason }: { outcome: Outcome; message: string; reason?: string }) => (
  <View style={styles.box}>
    {outcome === 'SUCCESS' ? <Tick /> : <Svg name={MARKS[outcome]} size={MARK_SIZE} style={styles.mark} />}
    <CustomText role="status" textMessage={message} color={COLORS[outcome]} centred />
    {!!reason && <CustomText textMessage={reason} fontSize={FontSize.xSmall} centred />}
    {outcome === 'UNKNOWN' && (
      <CustomText
        textMessage="لطفا قبل از تکرار تراکنش، در صورتحساب خود وضعیت برداشت یا عدم برداشت وجه را بررسی نمایید."
        color={WARNING_COLOR}
        fontSize={FontSize.xSmall}
        centred
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall, paddingTop: INNER_CARD_SPACE.xLarge },
  tick: { marginTop: -INNER_CARD_SPACE.xLarge - TICK_SIZE / 2 },
  mark: {
    marginTop: -INNER_CARD_SPACE.xLarge - MARK_SIZE / 2,
    borderRadius: MARK_SIZE / 2,
    backgroundColor: Colors.light,
  },
  animation: { width: TICK_SIZE, height: TICK_SIZE },
});

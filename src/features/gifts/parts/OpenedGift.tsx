import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { CustomText, Lottie } from '@/components';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Animations } from '@/theme/animations';
import { FontSize } from '@/theme/fonts';
import { drivenByPhone } from '@/theme/motion';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Gift } from '../types';
import { AnimationGift } from './AnimationGift';
import { GiftAmount } from './GiftAmount';

/**
 * The animation with which a sheet opens for a gift. The sheet closes with the usual animation: this one would block
 * the screen for over a second.
 */
export const BOUNCE = { duration: 1200, easing: Easing.elastic(1.2) };

const FadeInDown = ({ delayMs, children }: { delayMs: number; children: ReactNode }) => {
  const [shown] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return shown.setValue(1);
    const easing = Easing.out(Easing.quad);
    const fade = Animated.timing(shown, { toValue: 1, duration: 500, delay: delayMs, easing, ...drivenByPhone });
    fade.start();
    return () => fade.stop();
  }, [shown, delayMs, isStill]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-SPACE_AROUND.medium, 0] });
  return <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>{children}</Animated.View>;
};

const GiftCharacterAnimation = ({ text }: { text: string }) => (
  <FadeInDown delayMs={600}>
    <CustomText textMessage={text} fontSize={FontSize.medium} centred />
  </FadeInDown>
);

/** A gift as its receiver sees it. Its lines fade in one after another. */
export const OpenedGift = ({ gift, gifTimeOut }: { gift: Gift; gifTimeOut?: number }) => (
  <View style={styles.gift}>
    {gift.formattedName ? (
      <FadeInDown delayMs={200}>
        <CustomText textMessage={gift.formattedName} centred />
      </FadeInDown>
    ) : null}
    {gift.presentText ? <GiftCharacterAnimation text={gift.presentText} /> : null}
    {gift.amount ? (
      <FadeInDown delayMs={800}>
        <GiftAmount amount={gift.amount} sender={gift.user} />
      </FadeInDown>
    ) : null}
    <AnimationGift template={gift.presentTemplate} gifTimeOut={gifTimeOut} />
  </View>
);

/** Confetti over the top of a sheet, played once. */
export const Celebration = () => (
  <View style={styles.confetti}>
    <Lottie source={Animations.giftCeleb} autoPlay style={styles.enlarged} lottieStyle={styles.whole} />
  </View>
);

const styles = StyleSheet.create({
  gift: { flexGrow: 1, gap: SPACE_AROUND.medium, paddingTop: SPACE_AROUND.large },
  // Clipped, since the enlarged animation would make the sheet scroll sideways.
  confetti: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  enlarged: { height: '30%', transform: [{ scale: 1.4 }] },
  whole: { width: '100%', height: '100%' },
});

/*
 * Shows a received gift in two steps that run on separate signals. An unwrapping animation gives
 * way to the gift when it finishes, while a timer makes the sheet rise and the confetti start. The
 * sheet's phase goes from 'low' to 'rising' to 'high', and dismissal sets it back to 'low' for the
 * next gift.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton, Lottie, NewModalSheet, type SheetRef } from '@/components';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { BOUNCE, Celebration, OpenedGift } from '../parts/OpenedGift';
import type { Gift } from '../types';

/**
 * Counted from the mounting of the contents, not from the end of the animation, so changing the
 * animation's speed doesn't move it.
 */
const RISE_AFTER_MS = 1700;

/** Mounted only while the sheet is open, so its timer and its state end when it closes. */
const Reveal = ({ gift, onRise }: { gift: Gift; onRise: () => void }) => {
  const [isUnwrapped, setUnwrapped] = useState(false);
  // The parent passes a new `onRise` on every render. An effect event calls the latest one without
  // being a dependency, so a render doesn't restart the timer.
  const rise = useEffectEvent(onRise);
  useEffect(() => {
    const timer = setTimeout(() => rise(), RISE_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isUnwrapped) return <OpenedGift gift={gift} />;
  return (
    <View style={styles.stage}>
      <Lottie
        source={Animations.loadingGif}
        autoPlay
        speed={1.5}
        onAnimationFinish={() => setUnwrapped(true)}
        style={styles.enlarged}
        lottieStyle={styles.whole}
      />
    </View>
  );
};

interface Props {
  ref: SheetRef;
  /**
   * While it is undefined nothing is unwrapped and no timer starts, so the sheet stays low.
   */
  previewData: Gift | undefined;
}

/** Unwraps a gift that has just been paid in. Then the sheet grows, with confetti. */
export const GiftRevealModal = ({ ref, previewData }: Props) => {
  // 'rising' is a phase of its own so that `BOUNCE` applies to the growth alone. The first change
  // the sheet reports in it leads to 'high', after which the usual animation is back for closing.
  const [phase, setPhase] = useState<'low' | 'rising' | 'high'>('low');
  return (
    <NewModalSheet
      ref={ref}
      accessibilityLabel="هدیه شما"
      snapPoints={['60%', '95%']}
      index={phase === 'low' ? 0 : 1}
      animationConfigs={phase === 'rising' ? BOUNCE : undefined}
      onChange={() => phase === 'rising' && setPhase('high')}
      onDismiss={() => setPhase('low')}
      backDropBlur
      scrollable
      contentContainerStyle={styles.content}
    >
      {previewData && <Reveal gift={previewData} onRise={() => setPhase('rising')} />}
      {phase !== 'low' && <Celebration />}
      <CloseButton
        name="Close"
        color={Colors.lightDark}
        stroke={Colors.lightDark}
        onPress={() => ref.current?.dismiss()}
        container={styles.close}
      />
    </NewModalSheet>
  );
};

/**
 * Half the stage's height scaled by 2 fills it, and what goes beyond the stage is clipped.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: SPACE_AROUND.medium },
  stage: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden' },
  enlarged: { height: '50%', transform: [{ scale: 2 }] },
  whole: { width: '100%', height: '100%' },
  close: { position: 'absolute', top: 0, end: SPACE_AROUND.xSmall, padding: SPACE_AROUND.medium },
});

import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { useElapsed } from '@/core/hooks/useElapsed';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { drivenByPhone } from '@/theme/motion';
import { ROUND } from '@/theme/sizes';
import { Lottie } from './Lottie';

interface Props {
  /** The variant for the green background of the splash screen. */
  splash?: boolean;
  description?: string;
  /** The colour of the box behind the animation. */
  backgroundColor?: string;
  /** Merged into the style of the covering layer. */
  style?: StyleProp<ViewStyle>;
}

const Smile = ({ splash = false, description, backgroundColor = 'rgba(255, 255, 255, 0.5)' }: Omit<Props, 'style'>) => {
  // The first time, the animation's code has to be loaded too, and an empty box would flash up.
  const [isDrawn, setDrawn] = useState(!!description);
  // Slowly, since many a wait ends just then.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isDrawn) Animated.timing(opacity, { toValue: 1, duration: 500, ...drivenByPhone }).start();
  }, [opacity, isDrawn]);
  return (
    <Animated.View
      role="progressbar"
      accessible
      aria-label={description || 'لطفا صبر کنید'}
      style={[styles.box, { backgroundColor, opacity }]}
    >
      <Lottie
        source={splash ? Animations.splashLoading : Animations.loadingList}
        autoPlay
        loop
        onAnimationLoaded={() => setDrawn(true)}
        lottieStyle={styles.animation}
        style={description ? styles.raised : undefined}
      />
      {description ? (
        <CustomText {...SmallPrint} textMessage={description} color={Colors.lightDark} style={styles.description} />
      ) : null}
    </Animated.View>
  );
};

/**
 * Covers its parent and blocks all touches there at once; the app's loading animation follows when the wait is long.
 * Mount it only while loading.
 */
export const Loading = ({ style, ...look }: Props) => (
  <View style={[styles.layer, style]}>{useElapsed() && <Smile {...look} />}</View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
  },
  box: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center', borderRadius: ROUND.medium },
  animation: { width: 140, height: 140 },
  raised: { marginTop: -20 },
  description: { position: 'absolute', bottom: 6 },
});

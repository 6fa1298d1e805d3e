import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Lottie } from '@/components/lottie/Lottie';
import type { AnimationSource } from '@/components/lottie/types';
import { Animations } from '@/theme/animations';

interface Props {
  source?: AnimationSource;
  /** True: the last frame stays visible. */
  view?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An animation that covers its parent and plays once, to celebrate something. It doesn't block touches. */
export const ScreenEffect = ({ source = Animations.congratulations, view = false, style }: Props) => {
  const [isOver, setIsOver] = useState(false);
  if (isOver && !view) return null;
  return (
    <View style={[styles.layer, style]}>
      <Lottie
        source={source}
        autoPlay
        onAnimationFinish={() => setIsOver(true)}
        style={styles.fill}
        lottieStyle={styles.fill}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  fill: { width: '100%', height: '100%' },
});

import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage, Lottie } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Colors } from '@/theme/colors';
import type { GiftTemplate } from '../types';
import { designPicture, getDesignAnimation } from './designFiles';

const Spinner = () => <ActivityIndicator color={Colors.button} style={StyleSheet.absoluteFill} />;

const Still = ({ image }: GiftTemplate) => <CustomImage source={designPicture(image)} width="100%" height="100%" />;

const Vector = ({ template, path }: { template: GiftTemplate; path: string }) => {
  const { lottieFile } = template;
  const { data, failed } = useLoad(useCallback(async () => lottieFile ?? getDesignAnimation(path), [lottieFile, path]));
  const source = lottieFile ?? data;
  if (!source) return failed ? <Still {...template} /> : <Spinner />;
  return <Lottie source={source} autoPlay loop style={styles.whole} lottieStyle={styles.whole} />;
};

const Gif = ({ template, delayMs }: { template: GiftTemplate; delayMs: number }) => {
  const [state, setState] = useState<'held' | 'loading' | 'loaded' | 'failed'>(delayMs ? 'held' : 'loading');
  const isStill = useReducedMotion();
  useEffect(() => {
    if (state !== 'held') return;
    const timer = setTimeout(() => setState('loading'), delayMs);
    return () => clearTimeout(timer);
  }, [state, delayMs]);

  if (isStill || state === 'failed') return <Still {...template} />;
  if (state === 'held') return null;
  return (
    <>
      <CustomImage
        source={designPicture(template.animation)}
        width="100%"
        height="100%"
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && <Spinner />}
    </>
  );
};

interface Props {
  template: GiftTemplate | null | undefined;
  /**
   * How many milliseconds to wait before a GIF is loaded: decoding it would make a sheet stutter that is still opening.
   */
  gifTimeOut?: number;
  style?: StyleProp<ViewStyle>;
}

/** An animated design, which fills the space that is left. If its file can't be loaded, its picture is shown. */
export const AnimationGift = ({ template, gifTimeOut = 300, style }: Props) => {
  if (!template?.animation) return null;
  const { animation, animationType } = template;
  return (
    <View aria-hidden testID="gift-design" style={[styles.room, style]}>
      <View key={animation} style={StyleSheet.absoluteFill}>
        {animationType === 'json' && <Vector template={template} path={animation} />}
        {animationType === 'gif' && <Gif template={template} delayMs={gifTimeOut} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flexGrow: 1, alignSelf: 'stretch', minHeight: 140 },
  whole: { width: '100%', height: '100%' },
});

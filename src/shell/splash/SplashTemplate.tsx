/*
 * Draws the splash page from its props and leaves the start itself to its parent. Without
 * children, the foot shows the version beneath either the bank's logo or a problem with its retry
 * button. With children, the foot goes away, the step fades in and the logo moves up. Both
 * movements follow one animated value that runs from 0 to 1, so they stay in time with each other.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomText, Loading, Press, Svg } from '@/components';
import { APP_VERSION, VERSION } from '@/core/settings';
import { darkenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { drivenByPhone, Motion } from '@/theme/motion';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Problem } from './prepare';
import { SmilingLogo } from './SmilingLogo';

interface Props {
  /**
   * Takes the place of the bank's logo in the foot. It isn't shown while there are children,
   * because the foot is gone then.
   */
  problem?: Problem;
  /** The start takes longer than usual. */
  isSlow?: boolean;
  onRetry: () => void;
  /** The password step. The logo moves up to the place that it has on every page of the sign-in. */
  children?: ReactNode;
}

/**
 * The record type demands texts for every kind of problem, so a new kind doesn't compile until it
 * has them.
 */
const PROBLEMS: Record<Problem, { title: string; help: string }> = {
  offline: { title: 'به اینترنت وصل نیستید.', help: 'اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.' },
  noAnswer: { title: 'پاسخی از بانک نرسید.', help: 'شاید اینترنت کند باشد. دوباره تلاش کنید.' },
  noConfiguration: { title: 'تاورو الان در دسترس نیست.', help: 'چند دقیقه دیگر دوباره تلاش کنید.' },
};

/**
 * Fully visible 1200 ms after it mounts: 700 of delay and 500 of fading. That is shorter than the
 * 1700 ms greeting. After a problem it mounts anew, so the fade starts over on a retry.
 */
const BankLogo = () => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fading = Animated.timing(opacity, { toValue: 1, delay: 700, duration: 500, ...drivenByPhone });
    fading.start();
    return () => fading.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={{ opacity }}>
      <Svg name="SelvaneVertical" size={75} fill={darkenColor(Colors.secondary, 0.32)} />
    </Animated.View>
  );
};

/**
 * The alert role lets a screen reader announce the problem when it appears. The button holds only
 * an icon, so its label is the only name it has.
 */
const Retry = ({ problem, onRetry }: { problem: Problem; onRetry: () => void }) => (
  <>
    <View role="alert" style={styles.problem}>
      <CustomText textMessage={PROBLEMS[problem].title} color={Colors.light} centred />
      <CustomText {...SmallPrint} textMessage={PROBLEMS[problem].help} color={Colors.light} centred />
    </View>
    <Press onPress={onRetry} wide aria-label="تلاش مجدد" style={styles.retry}>
      <Svg name="Refresh" width={16} height={18} stroke={Colors.light} />
    </Press>
  </>
);

/** The logo, in the place where it was shown while the app was loading, and beneath it the progress of the start. */
export const SplashTemplate = ({ problem, isSlow = false, onRetry, children }: Props) => {
  const { height } = useWindowDimensions();
  // In a browser an open keyboard reduces the window's height, but not that of the page.
  const [pageHeight, setPageHeight] = useState(height);
  const [risen] = useState(() => new Animated.Value(0));
  // A parent's unmet condition passes `false` as the children, which counts as no step. As a
  // boolean, it also keeps the effect below from running again whenever the children are rendered
  // anew.
  const hasStep = Boolean(children);
  useEffect(() => {
    if (hasStep) Animated.timing(risen, { toValue: 1, ...Motion.arrive }).start();
  }, [risen, hasStep]);

  // The page centres the logo, so moving it by 0.265 of the window's height less half the page's
  // puts its centre at 26.5% of the window. With both at 800 the shift is 212 - 400 = -188: the
  // centre lands at 212, and the step begins at 344. If a keyboard cuts the window to 500 while
  // the page stays at 800, the shift is -267.5, the centre lands at 132.5 and the step begins at
  // 215.
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}>
      {hasStep && (
        <Animated.View style={[styles.step, { top: height * 0.43, opacity: risen }]}>{children}</Animated.View>
      )}
      <Animated.View
        role="img"
        aria-label="تاورو"
        style={{
          transform: [
            {
              translateY: risen.interpolate({ inputRange: [0, 1], outputRange: [0, 0.265 * height - pageHeight / 2] }),
            },
          ],
        }}
      >
        <SmilingLogo />
      </Animated.View>
      {isSlow && <Loading splash backgroundColor="transparent" style={styles.loading} />}
      {!hasStep && (
        <View style={styles.foot}>
          {problem ? <Retry problem={problem} onRetry={onRetry} /> : <BankLogo />}
          <CustomText
            textMessage={`${VERSION}${APP_VERSION}`}
            color={Colors.light}
            fontFamily={IranSans.medium}
            fontSize={FontSize.xxSmall}
            writingDirection="ltr"
          />
        </View>
      )}
    </View>
  );
};

/**
 * The step gets its `top` where it is rendered and reaches from there to the bottom, over the full
 * width. The retry button's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.secondary },
  step: { position: 'absolute', start: 0, end: 0, bottom: 0 },
  // Beneath the logo.
  loading: { top: 150 },
  foot: {
    position: 'absolute',
    bottom: 50,
    alignItems: 'center',
    gap: SPACE_AROUND.small,
    paddingHorizontal: SPACE_AROUND.large,
  },
  problem: { gap: SPACE_AROUND.xxSmall, marginBottom: SPACE_AROUND.small },
  retry: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
});

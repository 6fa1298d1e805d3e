/*
 * Draws the inside of the recording sheet: a ring to press while recording, a spinner while the
 * answer is awaited, and sample commands below. The loading flag of the parent picks between ring
 * and spinner. The ring keeps its own count of seconds for display; it doesn't end the recording
 * when it is full.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CircularProgress, CustomText, Lottie, Press } from '@/components';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { LONGEST_SECONDS } from './listen';

interface Props {
  loading: boolean;
  /**
   * Called when the ring is pressed; the parent passes the same handler to its footer button.
   */
  stopVoiceRecording: () => void;
}

/**
 * Shared by the ring and the box around the spinner, so the text below doesn't jump when one
 * replaces the other.
 */
const CIRCLE = 120;

/**
 * The texts also serve as React keys, so they must differ from one another.
 */
const SAMPLES = [
  'چقدر پول دارم؟',
  'موجودی حساب کوتاه مدتم چقدره؟',
  'قبض برق خانه مامانم رو پرداخت کن.',
  'صدهزار تومان از سپرده کوتاه مدت من بزن به حساب جاری خانم ویسلان.',
  'پنج هزار تومان شارژ بخر برای شماره خواهرم.',
  'از کارت بانک دوراوی من بزن به کارت بانک سامان آقای دارمین.',
];

/** A ring that fills while the time for speaking runs out. */
const Ring = ({ onPress }: { onPress: () => void }) => {
  // Counts up from 0, despite its name. With a limit of, say, 20 seconds, a count of 5 fills the
  // ring to 25 percent.
  const [countDown, setCountDown] = useState(0);
  useEffect(() => {
    // The updater form is needed because the effect runs once and would otherwise keep adding 1 to
    // the initial 0.
    const timer = setInterval(() => setCountDown((seconds) => seconds + 1), 1000);
    // The ring unmounts when loading begins, which ends the timer.
    return () => clearInterval(timer);
  }, []);
  return (
    <Press onPress={onPress} aria-label="پایان ضبط">
      <CircularProgress
        size={CIRCLE}
        width={2}
        backgroundWidth={1}
        fill={(countDown / LONGEST_SECONDS) * 100}
        tintColor={Colors.danger}
      >
        {() => <Lottie source={Animations.voiceRecording} autoPlay loop lottieStyle={styles.animation} />}
      </CircularProgress>
    </Press>
  );
};

export const RecordingVoiceContent = ({ loading, stopVoiceRecording }: Props) => (
  <View style={styles.content}>
    <View style={styles.recorder}>
      {loading ? (
        <View style={styles.circle}>
          <ActivityIndicator aria-label="صبر کنید" size="large" color={Colors.primary} />
        </View>
      ) : (
        <Ring onPress={stopVoiceRecording} />
      )}
      <CustomText aria-live="polite" textMessage={loading ? 'صبر کنید ...' : 'درحال ضبط صدا ...'} />
    </View>
    <View style={styles.guide}>
      <CustomText textMessage="راهنما" color={Colors.primary} />
      {SAMPLES.map((sample) => (
        <CustomText key={sample} {...SmallPrint} textMessage={sample} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.large },
  recorder: { alignItems: 'center', gap: SPACE_AROUND.medium },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: Colors.background,
  },
  animation: { width: CIRCLE - 16, height: CIRCLE - 16 },
  guide: {
    padding: INNER_CARD_SPACE.large,
    gap: INNER_CARD_SPACE.small,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.headerList,
  },
});

/*
 * Shows the outcome of a video check that hasn't let the customer through. A rejection gets a
 * countdown and a button for another attempt, whose state is kept in Rejected. Any other status
 * gets a waiting animation without a button, to which PENDING and ACCEPTED add advice and, if
 * available, an estimate of the time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, Lottie, Svg, Timer } from '@/components';
import { showToast } from '@/core/toast';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Verdict } from './check';
import { estimate } from './estimate';

interface Props {
  /**
   * Its seconds have two meanings: after a rejection the wait before another attempt, otherwise
   * the time until the bank's decision.
   */
  verdict: Verdict;
  onPress: () => void;
}

const PENDING_ADVICE =
  'در این فاصله چنانچه تاورو را از روی گوشی خود حذف کنید ممکن است نیاز به احراز هویت مجدد داشته باشید. \nتا مشخص شدن وضعیت احراز هویت روی دستگاه جدید با تاورو لاگین نکنید.';

const Description = ({ children }: { children: string }) => (
  <CustomText {...SmallPrint} textMessage={children} color={Colors.lightDark} textStyle={styles.words} />
);

/**
 * The button isn't disabled during the countdown, so that a press can explain the wait: until the
 * timer has reported 0 it shows a toast, and from then on it calls onPress.
 */
const Rejected = ({ verdict, onPress }: Props) => {
  const [isOver, setOver] = useState(false);
  const tryAgain = () =>
    isOver ? onPress() : showToast('عملیات ناموفق', 'زمان شما برای احراز هویت مجدد هنوز به اتمام نرسیده است.');

  return (
    <>
      <View style={[Common.cardContainer, styles.card]}>
        <Svg name="Timer" size={50} color={Colors.lightDark} />
        <Timer
          start
          secondsRemaining={verdict.seconds}
          getCurrentTime={(seconds) => setOver(seconds === 0)}
          hasIcon={false}
          tryAgain={false}
          afterCounterDone={() => <Description>کلیک روی دکمه تلاش مجدد</Description>}
          counterStyle={styles.time}
        />
        {!isOver && <Description>برای انجام احراز هویت مجدد لطفا صبر کنید.</Description>}
      </View>
      <Button buttonLabel="تلاش مجدد" onSubmit={tryAgain} />
    </>
  );
};

/** Shown if the bank has rejected the video, or will decide later. */
export const FailedAuthentication = ({ verdict, onPress }: Props) => {
  // Rejected is a component of its own because it uses a hook, which mustn't be called
  // conditionally here.
  if (verdict.status === 'REJECTED') return <Rejected verdict={verdict} onPress={onPress} />;
  // ACCEPTED is treated like PENDING here. With a status that is neither, only the animation
  // remains.
  const isUndecided = verdict.status === 'PENDING' || verdict.status === 'ACCEPTED';
  // This may yield nothing; the sentence about the time is then left out, and the advice stays.
  const time = estimate(verdict.seconds);
  return (
    <View style={[Common.cardContainer, styles.card]}>
      <Lottie source={Animations.waitingCard} autoPlay loop lottieStyle={styles.animation} />
      {isUndecided && (
        <>
          {time && (
            <CustomText
              textMessage={`مدت زمان تعیین احراز هویت شما حدود ${time} است.`}
              fontSize={FontSize.xSmall}
              textStyle={styles.words}
            />
          )}
          <Description>{PENDING_ADVICE}</Description>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: SPACE_AROUND.medium,
    paddingTop: SPACE_AROUND.large,
    paddingBottom: SPACE_AROUND.large,
  },
  words: { textAlign: 'center', lineHeight: 22 },
  animation: { width: 80, height: 80 },
  time: { fontSize: FontSize.xxxLarge, color: Colors.dark },
});

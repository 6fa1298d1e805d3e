/*
 * Sample states of Timer and SecondPassword, keyed by name in `states`. They cover a countdown
 * that runs, one that isn't started, and the ways a password request can look.
 */
import { useState } from 'react';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Timer } from './Timer';
import { SecondPassword } from './SecondPassword';

/**
 * `sent` starts at 0, which is falsy, and each press raises it, so Timer gets a new truthy `start`
 * every time.
 */
const Again = () => {
  const [sent, setSent] = useState(0);
  return (
    <Timer
      secondsRemaining={3}
      start={sent}
      buttonStyle
      buttonLable="ارسال دوباره کد تایید"
      onPress={() => setSent(sent + 1)}
    />
  );
};

/**
 * The large clock gets 3725 seconds, which is 1 hour, 2 minutes and 5 seconds, to try a time of
 * over an hour.
 */
export const states = {
  counting: () => <Timer start buttonLable="ارسال دوباره" />,
  'counting in a box': () => <Timer start secondsRemaining={600} buttonStyle />,
  'without a clock, large': () => (
    <Timer
      start
      secondsRemaining={3725}
      hasIcon={false}
      counterStyle={{ fontSize: FontSize.xxxLarge, color: Colors.dark }}
    />
  ),
  done: () => <Timer buttonLable="ارسال دوباره کد تایید" />,
  'done, with a text of its own': () => (
    <Timer
      tryAgain={false}
      afterCounterDone={() => <CustomText textMessage="زمان شما به پایان رسید." fontSize={FontSize.xSmall} />}
    />
  ),
  again: Again,
  'dynamic password': () => <SecondPassword onPress={() => undefined} />,
  'dynamic password, on its way': () => <SecondPassword loading />,
  'dynamic password, sent': () => <SecondPassword startCounting />,
  'dynamic password, not yet': () => <SecondPassword disable onPress={() => undefined} />,
};

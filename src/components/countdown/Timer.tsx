import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { useLocked } from '@/core/hooks/useLocked';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { clockTime, spokenTime } from './clockTime';
import { countdownBox } from './styles';
import { useCountdown } from './useCountdown';

export interface TimerProps {
  /** 120 if it isn't set. A change takes effect with the next countdown. */
  secondsRemaining?: number | null;
  /** If it is truthy at first, the countdown begins at once. Each later change restarts it. */
  start?: unknown;
  getCurrentTime?: (seconds: number) => void;
  /** Renders what is shown when the time is up. */
  afterCounterDone?: () => ReactNode;
  tryAgain?: boolean;
  buttonLable?: string;
  /** If it returns a promise, further presses are ignored until that settles. */
  onPress?: () => unknown;
  disable?: boolean;
  /** Undefined: a clock icon beside the time. True: also a phone icon beside the button's text. False: no icons. */
  hasIcon?: boolean;
  /** Shows the time and the button in boxes. */
  buttonStyle?: boolean;
  counterStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const ICON = 16;

/** Counts down, and offers to try again when the time is up. */
export const Timer = ({
  secondsRemaining,
  start,
  getCurrentTime,
  afterCounterDone,
  tryAgain = true,
  buttonLable,
  onPress,
  disable = false,
  hasIcon,
  buttonStyle = false,
  counterStyle,
  style,
}: TimerProps) => {
  const left = useCountdown(secondsRemaining || 120, start, getCurrentTime);
  const press = useLocked(() => onPress?.());

  if (left > 0) {
    return (
      <View style={[styles.area, style]}>
        <View role="timer" style={[styles.row, buttonStyle && countdownBox.box]}>
          {hasIcon !== false && <Svg name="Clock" size={ICON} color={Colors.lightDark} />}
          <CustomText
            textMessage={clockTime(left)}
            writingDirection="ltr"
            fontFamily={IranSans.medium}
            fontSize={FontSize.xSmall}
            color={Colors.lightDark}
            textStyle={[styles.time, counterStyle]}
          />
        </View>
        <View aria-live="polite" style={styles.spoken}>
          <CustomText textMessage={spokenTime(left)} />
        </View>
      </View>
    );
  }

  return (
    <View style={[styles.area, style]}>
      {afterCounterDone?.()}
      {tryAgain && (
        <Press
          onPress={press}
          disabled={disable}
          wide
          style={[styles.row, buttonStyle && [countdownBox.box, countdownBox.tinted]]}
        >
          <CustomText textMessage={buttonLable} fontSize={FontSize.xSmall} color={Colors.primary} />
          {hasIcon && <Svg name="Mobile" size={ICON} color={Colors.primary} />}
          {disable && <View style={[Common.disabled, countdownBox.veil]} />}
        </Press>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: INNER_CARD_SPACE.xxSmall },
  time: { minWidth: 32, textAlign: 'center', fontVariant: ['tabular-nums'] },
  // Read aloud by screen readers only.
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});

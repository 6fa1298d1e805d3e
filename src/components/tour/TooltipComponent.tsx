/*
 * Draws the card of one tour step and reports each press to its callbacks. It doesn't keep the
 * position in the tour, so the caller has to pass the next step and the new isFirst and isLast. A
 * step in the middle has three buttons: next, back and skip. The first has no back button and the
 * last no skip button.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { TourStep } from './features';

interface Props {
  /**
   * A title or description that is empty or absent takes no room. Both are in a live region, so
   * that a screen reader can announce the texts of the next step.
   */
  step: TourStep;
  isFirst: boolean;
  /**
   * True together with isFirst in a tour of one step, which then has the main button alone.
   */
  isLast: boolean;
  /**
   * Not called on the last step, where the same button calls stop('finish').
   */
  goNext: () => void;
  goBack: () => void;
  /** Called after the last step ("finish") or before it ("skip"). */
  stop: (how: 'finish' | 'skip') => void;
}

const QuietButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.button}>
    <CustomText textMessage={label} color={Colors.lightDark} />
  </Press>
);

/** The text and buttons of one step of a tour. */
export const TooltipComponent = ({ step: { title, description }, isFirst, isLast, goNext, goBack, stop }: Props) => (
  <View style={styles.card}>
    <View aria-live="polite" style={styles.texts}>
      {title ? <CustomText textMessage={title} textStyle={styles.title} /> : null}
      {description ? <CustomText {...SmallPrint} textMessage={description} textStyle={styles.description} /> : null}
    </View>
    <View style={Common.rowDirection}>
      <Press onPress={() => (isLast ? stop('finish') : goNext())} style={styles.button}>
        <View style={[Common.button, Common.noShadow, styles.main]}>
          <CustomText textMessage={isLast ? 'متوجه شدم' : 'بعدی'} color={Colors.light} />
        </View>
      </Press>
      {!isFirst && <QuietButton label="قبلی" onPress={goBack} />}
      {!isLast && <QuietButton label="بی‌خیال" onPress={() => stop('skip')} />}
    </View>
  </View>
);

/**
 * The area that can be pressed is at least 44 by 44, although the coloured box in it may be only
 * 30 high. Its automatic height lets the label grow with the customer's font size.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: Colors.light,
    borderRadius: ROUND.medium,
    paddingHorizontal: SPACE_AROUND.medium,
    paddingTop: SPACE_AROUND.medium,
    paddingBottom: SPACE_AROUND.xSmall,
  },
  texts: { gap: SPACE_AROUND.xxSmall, marginBottom: SPACE_AROUND.xSmall },
  title: { lineHeight: 24 },
  description: { lineHeight: 22 },
  button: { minHeight: 44, minWidth: 44, justifyContent: 'center', alignItems: 'center' },
  main: {
    minWidth: 100,
    minHeight: 30,
    height: 'auto',
    paddingHorizontal: SPACE_AROUND.medium,
    borderRadius: ROUND.small,
  },
});

/*
 * Draws a row of up to three steps, joined by thin lines. An absent neighbour leaves an empty view
 * with the same flex, so the current step stays in the middle column even when it has no step
 * before or after it. The lines are positioned absolutely and take no room in the row.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { StepDetails } from './details';

interface Props {
  preStep?: StepDetails;
  contents: StepDetails;
  nextStep?: StepDetails;
}

/**
 * The lines depend on this too: their `top` is half of it, 16 / 2 = 8, level with the middle of
 * the icons.
 */
const ICON = 16;

/**
 * A finished step and the current one share a colour, so the bold, larger title and the heading
 * role are what mark the current one.
 */
const Station = ({ step, place }: { step: StepDetails; place: 'done' | 'current' | 'next' }) => {
  const color = place === 'next' ? Colors.lightDark : Colors.primary;
  return (
    <View style={styles.station}>
      <Svg name={step.icon} size={ICON} color={color} />
      <CustomText
        role={place === 'current' ? 'heading' : undefined}
        textMessage={step.screenTitle}
        color={color}
        fontFamily={place === 'current' ? VazirFont.bold : VazirFont.thin}
        fontSize={place === 'current' ? FontSize.xSmall : FontSize.xxSmall}
        centred
      />
    </View>
  );
};

/** The step bar: the step before, this one and the next. */
export const GuidHeader = ({ preStep, contents, nextStep }: Props) => (
  <View style={styles.bar}>
    {preStep && <View style={[styles.line, styles.done]} />}
    {nextStep && <View style={[styles.line, styles.next]} />}
    {preStep ? <Station step={preStep} place="done" /> : <View style={styles.station} />}
    <Station step={contents} place="current" />
    {nextStep ? <Station step={nextStep} place="next" /> : <View style={styles.station} />}
  </View>
);

/**
 * The first line covers 22% to 45% of the width, which leaves a gap to the icons centred at about
 * 17% and 50%.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginTop: SPACE_AROUND.small,
    marginHorizontal: SPACE_AROUND.xSmall,
    paddingBottom: SPACE_AROUND.xxSmall,
  },
  station: { flex: 1, alignItems: 'center', gap: SPACE_AROUND.xxSmall, paddingHorizontal: SPACE_AROUND.xxSmall },
  // The line runs from one icon to the next. The icons are at one sixth, one half and five sixths of the bar's width.
  line: { position: 'absolute', top: ICON / 2, width: '23%', height: 1 },
  done: { start: '22%', backgroundColor: Colors.primary },
  next: { end: '22%', backgroundColor: Colors.shadow },
});

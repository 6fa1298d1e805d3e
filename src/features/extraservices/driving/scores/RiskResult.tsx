/*
 * Draws a score as a marker over a partly filled bar, or an empty screen when gaugeOf finds no
 * number in the score. The fill and the marker both come from the same percent, measured from
 * opposite ends of the track, so they meet at one point.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, EmptyScreen, FormContainer, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { Score } from '../api';
import { gaugeOf } from './score';

const MARKER_WIDTH = 96;
const FACE = 24;
const KNOB = 16;
const TRACK = 6;

/** A score on a bar between a sad and a happy face: the higher the score, the nearer to the happy one. */
export const RiskResult = ({ score }: { score: Score }) => {
  const gauge = gaugeOf(score);
  if (!gauge)
    return (
      <EmptyScreen hasLottie={false} source={Images.error} width={140} height={126} message="گزارشی دریافت نشد." />
    );
  // For a score of 3.5 the percent is 35: the fill takes 35% of the track from its end, beside the
  // sad face, and the marker starts at 65%, which is the same spot counted from the happy face.
  const { text, color, percent } = gauge;
  return (
    <FormContainer style={styles.card}>
      <Svg name="Happy" size={FACE} stroke={Colors.primary} />
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${percent}%`, backgroundColor: color }]} />
        <View accessible testID="riskMarker" style={[styles.marker, { start: `${100 - percent}%` }]}>
          <CustomText textMessage={text} fontFamily={IranSans.demiBold} fontSize={FontSize.xxxLarge} />
          <CustomText {...SmallPrint} textMessage="رانندگی امن" />
          <View style={[styles.knob, { borderColor: color }]} />
        </View>
      </View>
      <Svg name="Sad" size={FACE} stroke={Colors.danger} />
    </FormContainer>
  );
};

/**
 * The card's top padding leaves room for the marker, which is positioned absolutely and so adds no
 * height. Its bottom of (6 - 16) / 2 = -5 centres the knob on the bar, and the negative start
 * margin of half its width centres it on its point.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    paddingTop: 88,
  },
  track: { flex: 1, height: TRACK, alignItems: 'flex-end', borderRadius: TRACK, backgroundColor: Colors.background },
  filled: { height: TRACK, borderRadius: TRACK },
  marker: {
    position: 'absolute',
    bottom: (TRACK - KNOB) / 2,
    width: MARKER_WIDTH,
    marginStart: -MARKER_WIDTH / 2,
    alignItems: 'center',
  },
  knob: {
    width: KNOB,
    height: KNOB,
    marginTop: INNER_CARD_SPACE.xSmall,
    borderWidth: 4,
    borderRadius: KNOB / 2,
    backgroundColor: Colors.light,
  },
});

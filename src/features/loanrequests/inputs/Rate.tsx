/*
 * Draws a credit grade as a coloured arc over a pale full one, with the rating inside, a
 * description below and a link to the full result. The grade sets both the arc's length and its
 * colour.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Press } from '@/components';
import { openOutside } from '@/core/openOutside';
import type { Id } from '@/core/types/common';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';
import { VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { InputProps } from './types';

interface CreditRate {
  grade?: Id;
  rate?: string;
  rateDescription?: string;
  link?: string;
}

const BEST_GRADE = 900;
const RADIUS = 96;
const STROKE = 7;
/**
 * Half the stroke lies outside the radius, so the centre is moved in by that much: 96 + 3.5 =
 * 99.5. The arc then starts at x = 3.5, and its outer edge just touches the drawing's border.
 */
const CENTRE = RADIUS + STROKE / 2;

/**
 * Each bound belongs to the next band: 459 is plain danger, 460 the paler one. The suffixes "aa"
 * and "88" add opacity, which requires theme colours in six-digit hex form.
 */
function getChartColor(grade: number) {
  if (grade < 460) return Colors.danger;
  if (grade < 520) return `${Colors.danger}aa`;
  if (grade < 580) return Colors.gold;
  return grade < 640 ? `${Colors.primary}88` : Colors.primary;
}

/**
 * A share runs from 0 at the left end to 1 at the right. At 0.5 the end point is (99.5, 3.5), the
 * top of the arc. The path's large-arc flag can stay 0, because a share of at most 1 never exceeds
 * a half circle.
 */
const Arc = ({ share, color }: { share: number; color: string }) => {
  const x = CENTRE - RADIUS * Math.cos(share * Math.PI);
  const y = CENTRE - RADIUS * Math.sin(share * Math.PI);
  const d = `M${CENTRE - RADIUS} ${CENTRE}A${RADIUS} ${RADIUS} 0 0 1 ${x} ${y}`;
  return <Path d={d} fill="none" stroke={color} strokeWidth={STROKE} strokeLinecap="round" />;
};

/** The customer's credit grade, shown on a semicircular scale. */
export const Rate = ({ parameter }: InputProps) => {
  const { grade, rate, rateDescription, link } = (parameter.defaultValue ?? {}) as CreditRate;
  // A missing grade becomes NaN, which fails the "> 0" test like 0 does, so the gauge is left out.
  // A grade of 450 fills half the scale; one above 900 fills it all, though the spoken label still
  // gives the real number.
  const points = Number(grade);
  return (
    <View style={styles.rate}>
      {points > 0 && (
        <View
          accessible
          role="img"
          aria-label={`امتیاز ${points} از ${BEST_GRADE}، ${rate ?? ''}`}
          style={styles.gauge}
        >
          <Svg width={2 * CENTRE} height={CENTRE + STROKE}>
            <Arc share={1} color="rgba(194, 65, 244, 0.1)" />
            <Arc share={Math.min(points / BEST_GRADE, 1)} color={getChartColor(points)} />
          </Svg>
          <CustomText
            textMessage={rate}
            color={Colors.black}
            fontFamily={VazirFont.bold}
            fontSize={27}
            writingDirection="ltr"
            style={styles.letter}
          />
        </View>
      )}
      <CustomText textMessage={rateDescription} fontFamily={VazirFont.bold} centred />
      {!!link && (
        <Press role="link" onPress={() => void openOutside(link)} wide>
          <CustomText
            textMessage="مشاهده نتیجه کامل"
            color={Colors.primary}
            fontFamily={VazirFont.bold}
            textStyle={styles.link}
          />
        </Press>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  rate: { alignItems: 'center', gap: SPACE_AROUND.xSmall },
  gauge: { alignItems: 'center' },
  letter: { position: 'absolute', bottom: 12 },
  link: { textDecorationLine: 'underline' },
});

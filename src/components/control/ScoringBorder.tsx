import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';

interface Props {
  /** From 1, the worst, to 4. With any other value no band is marked. */
  level?: number | string;
  style?: StyleProp<ViewStyle>;
}

/** Each band's icon is 100 wide, but its left end is empty. So the icons overlap, and together fill this width. */
const WIDTH = 300;
const BANDS = [0, 65, 140, 220];
const percent = (length: number) => `${(100 * length) / WIDTH}%` as const;

/** Shows which of four bands a credit score lies in. */
export const ScoringBorder = ({ level, style }: Props) => {
  const marked = BANDS.findIndex((_, position) => String(level) === String(position + 1)) + 1;
  return (
    <View role="img" aria-label={marked ? `سطح ${marked} از ۴` : 'بدون سطح'} style={[styles.row, style]}>
      {BANDS.map((start, position) => (
        <View key={start} style={[styles.band, { start: percent(start) }]}>
          <Svg name={`Scoring\u200cborder${position + 1}`} style={styles.colour} />
          {position + 1 === marked && <Svg name={`ScoringBorderArrow${marked}`} style={styles.mark} />}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: WIDTH, height: 16, alignSelf: 'center' },
  band: { position: 'absolute', top: 0, width: percent(100) },
  colour: { height: 8 },
  mark: { height: 6, marginTop: 2 },
});

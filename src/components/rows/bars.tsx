import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Bar } from '@/components/skeleton/Bar';

type Size = readonly [width: number, height: number];

interface Props {
  start: Size;
  end?: Size;
  style?: StyleProp<ViewStyle>;
}

/**
 * The height of a line of text as a multiple of its font size, so that nothing moves when the text replaces the bar.
 */
const LINE_HEIGHT = 1.6;

/** A placeholder for a line of text. */
export const BarLine = ({ start, end, style }: Props) => (
  <View style={[styles.line, { height: Math.max(start[1], end?.[1] ?? 0) * LINE_HEIGHT }, style]}>
    <Bar width={start[0]} height={start[1]} />
    {end && <Bar width={end[0]} height={end[1]} />}
  </View>
);

export const Circle = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <Bar width={size} height={size} radius={size / 2} style={style} />
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

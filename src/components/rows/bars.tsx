import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Bar } from '@/components/skeleton/Bar';
import { useAppSelector } from '@/core/statestore/store';
import { INNER_CARD_SPACE } from '@/theme/sizes';

type Size = readonly [width: number, height: number];

interface Props {
  start: Size;
  end?: Size;
  style?: StyleProp<ViewStyle>;
}

/** The height of a line of text as a multiple of its font size. */
const LINE_HEIGHT = 1.6;

/** A placeholder for a line of text, as high as the text, so that nothing moves when that replaces it. */
export const BarLine = ({ start, end, style }: Props) => {
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  const height = Math.floor(Math.max(start[1], end?.[1] ?? 0) * ratio * LINE_HEIGHT);
  return (
    <View style={[styles.line, { height }, style]}>
      <Bar width={start[0]} height={start[1] * ratio} style={styles.shrinks} />
      {end && <Bar width={end[0]} height={end[1] * ratio} style={styles.shrinks} />}
    </View>
  );
};

export const Circle = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <Bar width={size} height={size} radius={size / 2} style={style} />
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: INNER_CARD_SPACE.xSmall,
  },
  shrinks: { flexShrink: 1 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

interface Props {
  /** The diameter. */
  size: number;
  /** How thick the ring is. */
  width: number;
  /** How thick the track under it is. */
  backgroundWidth?: number;
  /** The filled share, 0 to 100. */
  fill: number;
  tintColor?: string;
  backgroundColor?: string;
  /** Draws what stands in the ring's centre. */
  children?: (fill: number) => ReactNode;
}

/** A ring that fills clockwise from the top. */
export const CircularProgress = ({
  size,
  width,
  backgroundWidth = width,
  fill,
  tintColor = Colors.button,
  backgroundColor = Colors.shadow,
  children,
}: Props) => {
  const thickest = Math.max(width, backgroundWidth);
  const radius = Math.max(0, (size - thickest) / 2);
  const length = 2 * Math.PI * radius;
  const share = Math.min(Math.max(fill, 0), 100) / 100;
  const ring = `M${size / 2} ${size / 2 - radius}a${radius} ${radius} 0 1 1 0 ${2 * radius}a${radius} ${radius} 0 1 1 0 ${-2 * radius}`;
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size}>
        <Path d={ring} fill="none" stroke={backgroundColor} strokeWidth={backgroundWidth} />
        {/* A round end would leave a dot of an empty ring. */}
        {share > 0 && (
          <Path d={ring} fill="none" stroke={tintColor} strokeWidth={width} strokeLinecap="round" strokeDasharray={`${length * share} ${length}`} />
        )}
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.centre]}>{children?.(fill)}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
});

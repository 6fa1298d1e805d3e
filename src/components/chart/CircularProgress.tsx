import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { Ring } from './Ring';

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
  /** Renders what is in the ring's centre. */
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
  const radius = Math.max(0, (size - Math.max(width, backgroundWidth)) / 2);
  const share = Math.min(Math.max(fill, 0), 100) / 100;
  return (
    <View style={{ width: size, height: size }}>
      <Ring
        {...{ size, radius, width, share }}
        color={tintColor}
        trackWidth={backgroundWidth}
        trackColor={backgroundColor}
      />
      <View style={[StyleSheet.absoluteFill, styles.centre]}>{children?.(fill)}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
});

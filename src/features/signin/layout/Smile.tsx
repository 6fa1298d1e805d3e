import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

const dot = (x: number) => `M${x - 52} 64a7 7 0 0 1 0-14l45-45a9 9 0 0 1 14 0l45 45a9 9 0 0 1 0 14l-45 45a9 9 0 0 1-14 0z`;

/** The first letter of our name, too large for the page, on its ground. */
export const Smile = () => (
  <View aria-hidden pointerEvents="none" style={styles.place}>
    <Svg width={390} height={293}>
      <Path d={dot(-8)} fill={Colors.light} />
      <Path d={dot(151)} fill={Colors.light} />
      <Path d="M246 193v39a99 99 0 0 1-99 99h-152" fill="none" stroke={Colors.light} strokeWidth={88} strokeLinecap="round" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', end: 0, bottom: 0, opacity: 0.08 },
});

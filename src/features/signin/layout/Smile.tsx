import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

const ink = { stroke: Colors.light, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The first letter of the app's Persian name, pale in the background. It is larger than the page, and so partly cut
 * off.
 */
export const Smile = () => (
  <View aria-hidden style={styles.place}>
    <Svg width={390} height={293}>
      <Path d="M-8 11l46 46l-46 46l-46-46zM151 11l46 46l-46 46l-46-46z" fill={Colors.light} strokeWidth={22} {...ink} />
      <Path d="M246 193a175 138 0 0 1-350 0" fill="none" strokeWidth={88} {...ink} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', end: 0, bottom: 0, pointerEvents: 'none', opacity: 0.08 },
});

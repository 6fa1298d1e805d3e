import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';

/** Covers a widget while the page or sheet that it opens is loading. */
export const Opening = () => (
  <View style={styles.cover}>
    <ActivityIndicator size="small" color={Colors.lightDark} aria-label="در حال باز شدن" />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});

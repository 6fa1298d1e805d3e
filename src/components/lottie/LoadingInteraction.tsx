import { StyleSheet, View } from 'react-native';

/** Takes every touch while a request runs; the screen stays visible. */
export const LoadingInteraction = ({ loading }: { loading: boolean }) =>
  loading ? <View style={styles.layer} /> : null;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 99 },
});

import { StyleSheet, View } from 'react-native';

/** Blocks every touch while a request runs. The screen stays visible. */
export const LoadingInteraction = ({ loading }: { loading: boolean }) =>
  loading ? <View style={styles.layer} /> : null;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 99 },
});

import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

/** The tab bar's background. The page beneath is visible through it, but blurred. */
export const TabBarGround = () => (
  <>
    <BlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
  </>
);

const styles = StyleSheet.create({ veil: { backgroundColor: 'rgba(255, 255, 255, 0.8)' } });

import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

/** The page shines through the bar. */
export const TabBarGround = () => (
  <>
    <BlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
  </>
);

const styles = StyleSheet.create({ veil: { backgroundColor: 'rgba(255, 255, 255, 0.8)' } });

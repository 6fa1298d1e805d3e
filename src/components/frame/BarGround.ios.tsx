import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';

/** On iPhones the page is visible through the green, blurred. */
export const BarGround = ({ color }: { color?: string }) =>
  color ? (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
  ) : (
    <>
      <BlurView tint="systemThinMaterialDark" intensity={10} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[Colors.primary, Colors.secondary]}
        locations={[0, 0.4]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={[StyleSheet.absoluteFill, styles.veil]}
      />
    </>
  );

const styles = StyleSheet.create({ veil: { opacity: 0.92 } });

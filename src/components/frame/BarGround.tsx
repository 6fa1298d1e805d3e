import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';

/** The background of a title bar. */
export const BarGround = ({ color = Colors.secondary }: { color?: string }) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
);

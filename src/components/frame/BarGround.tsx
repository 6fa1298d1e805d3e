import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';

/** What a bar is drawn on. */
export const BarGround = ({ color = Colors.secondary }: { color?: string }) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
);

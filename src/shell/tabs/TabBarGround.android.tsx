import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';

/** Android blurs slowly or not at all, and what shines through unblurred can't be told from the bar. */
export const TabBarGround = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: Colors.light }]} />;

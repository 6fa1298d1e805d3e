import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';

/** Opaque, because Android blurs slowly or not at all, and a page visible without blur makes the tabs hard to read. */
export const TabBarGround = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: Colors.light }]} />;

import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Blurs all that lies beneath. */
export const Blur = ({ tint }: { tint: 'light' | 'dark' }) => (
  <BlurView intensity={60} tint={tint} style={StyleSheet.absoluteFill} />
);

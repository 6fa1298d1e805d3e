/*
 * Asks for a light haptic impact and falls back to a plain vibration if that call rejects.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { Vibration } from 'react-native';
import type { Haptics } from './types';

export const haptics: Haptics = {
  tap: () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => Vibration.vibrate(20)),
};

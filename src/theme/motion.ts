import { Easing, Platform } from 'react-native';

/** The native driver exists only on phones, and only animates properties that don't change the layout. */
const useNativeDriver = Platform.OS !== 'web';

/** Durations and curves for `Animated.timing`: what enters slows down gently, what leaves is quick. */
export const Motion = {
  fade: { duration: 150, easing: Easing.out(Easing.ease), useNativeDriver },
  arrive: { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver },
  leave: { duration: 220, easing: Easing.in(Easing.quad), useNativeDriver },
  /** For what comes to rest after a drag, or moves out of the keyboard's way. */
  settle: { duration: 220, easing: Easing.out(Easing.cubic), useNativeDriver },
} as const;

/** For springs, scrolling and animations with a duration of their own. */
export const drivenByPhone = { useNativeDriver } as const;

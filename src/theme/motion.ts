import { Easing, Platform } from 'react-native';

/** Only phones can leave a movement to the system, and only where nothing is laid out anew. */
const useNativeDriver = Platform.OS !== 'web';

/** How things move, for `Animated.timing`: softly to their place, quickly out of the way. */
export const Motion = {
  fade: { duration: 150, easing: Easing.out(Easing.ease), useNativeDriver },
  arrive: { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver },
  leave: { duration: 220, easing: Easing.in(Easing.quad), useNativeDriver },
  /** Comes to rest where the finger let go, or where the keyboard has made room. */
  settle: { duration: 220, easing: Easing.out(Easing.cubic), useNativeDriver },
} as const;

/** For springs, scrolling and movements with a time of their own. */
export const drivenByPhone = { useNativeDriver } as const;

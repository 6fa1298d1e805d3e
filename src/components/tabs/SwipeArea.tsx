import type { ReactNode } from 'react';
import { useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { IS_IOS } from '@/core/constants/device';

/** From here on a touch is a swipe and no press. */
const SLOP = 12;
const FAR_ENOUGH = 60;

interface Props {
  /** One tab on, to the left, or one back. */
  onSwipe: (step: 1 | -1) => void;
  children: ReactNode;
}

/** Pages that iPhones change by a swipe, as their owners expect. */
export const SwipeArea = ({ onSwipe, children }: Props) => {
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > Math.max(SLOP, 2 * Math.abs(dy)),
      // A row of cards that scrolls by itself takes the touch over.
      onShouldBlockNativeResponder: () => false,
      onPanResponderRelease: (_event, { dx }) => {
        if (Math.abs(dx) >= FAR_ENOUGH) onSwipe(dx > 0 ? 1 : -1);
      },
    }),
  );
  return (
    <View style={styles.area} {...(IS_IOS && responder.panHandlers)}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
